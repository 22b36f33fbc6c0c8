/** For what shows its focus in another way, or has it only for the screen reader. */
export const noFocusRing = {outlineStyle: 'solid', outlineWidth: 0} as const
