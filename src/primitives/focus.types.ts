import type {View} from 'react-native'

export interface Focus {
  /** Remembers what has the focus; the returned function gives it back. */
  rememberFocus: () => () => void
  /** Unless something in the view has it already. */
  moveFocusInto: (view: View | null) => void
  /** For a form, which moves the focus to the first thing that isn't right. */
  toFocusTarget: (view: View | null) => {focus: () => void} | null
  /** Names the window that the view belongs to by the view's first words. */
  nameWindow: (view: View | null) => void
  /**
   * From now on keeps the keyboard's focus out of all that is hidden from a screen reader. What had it
   * there gets it back.
   */
  keepFocusOutOfHidden: () => void
}
