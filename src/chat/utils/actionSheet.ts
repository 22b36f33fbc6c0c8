import {makeObservable} from '@/utils/observable'

export interface ActionSheet {
  title?: string
  message?: string
  /** The last one closes the sheet and does nothing. */
  options: {text: string; isDestructive?: boolean; onPress?: () => void}[]
}

/** For the place where the sheets are drawn. */
export const shownActionSheet = makeObservable<ActionSheet | null>(null)
export const showActionSheet = shownActionSheet.set
export const hideActionSheet = () => shownActionSheet.set(null)
