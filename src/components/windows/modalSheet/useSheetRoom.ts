import {useWindowDimensions} from 'react-native'
import {useKeyboardState} from 'react-native-keyboard-controller'
import {useSafeAreaInsets} from '@/hooks/useSafeAreaInsets'
import {rem} from '@/theme'

/** The part of the window that a sheet may cover. */
const LARGEST = 0.9

/** How much room a sheet has. The keyboard lies over its foot, so the sheet grows by that much. */
export function useSheetRoom() {
  const {height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const keyboardHeight = useKeyboardState(keyboard => keyboard.height)
  const pageHeight = LARGEST * height - keyboardHeight
  const paddingBottom = rem(10) + (keyboardHeight ? 0 : bottom)

  return {
    keyboardHeight,
    /** A higher page scrolls. */
    pageHeight,
    /** Under the content of a page. */
    paddingBottom,
    /** For content that wants to fill a whole page. */
    contentHeight: pageHeight - paddingBottom,
  }
}
