import {makeObservable} from '@/utils/observable'

export interface ActionSheet {
  title?: string
  message?: string
  /** The last one closes the sheet and does nothing. */
  options: {text: string; isDestructive?: boolean; onPress?: () => void}[]
}

/** For the component that renders the sheets. */
export const shownActionSheet = makeObservable<ActionSheet | null>(null)
export const showActionSheet = shownActionSheet.set
export const hideActionSheet = () => shownActionSheet.set(null)
