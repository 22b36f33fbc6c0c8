import {createContainer} from '../store/container'

export interface ActionSheet {
  title?: string
  message?: string
  /** The last one closes the sheet and does nothing. */
  options: {text: string; isDestructive?: boolean; onPress?: () => void}[]
}

const {container, setState} = createContainer<ActionSheet | null>(null)

/** For the place where the sheets are drawn. */
export const shownActionSheet = container
export const showActionSheet = setState
export const hideActionSheet = () => setState(null)
