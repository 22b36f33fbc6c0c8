import {useWindowDimensions} from 'react-native'
import {useKeyboardState} from 'react-native-keyboard-controller'
import {useSafeAreaInsets} from '@/hooks/useSafeAreaInsets'
import {rem} from '@/theme'

/** The part of the window that a sheet covers at least, and may cover at most. */
const SMALLEST = 0.5
const LARGEST = 0.9

/** How much space a sheet has. The keyboard lies over its foot, so the sheet grows by that much. */
export function useSheetSpace() {
  const {height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const keyboardHeight = useKeyboardState(keyboard => keyboard.height)
  const pageHeight = LARGEST * height - keyboardHeight
  const paddingBottom = rem(10) + (keyboardHeight ? 0 : bottom)

  return {
    keyboardHeight,
    /** A lower page leaves space below it, a higher one scrolls. */
    minPageHeight: SMALLEST * height,
    pageHeight,
    /** The space under the content of a page. */
    paddingBottom,
    /** For content that wants to fill the smallest page, or the largest one. */
    minContentHeight: SMALLEST * height - paddingBottom,
    contentHeight: pageHeight - paddingBottom,
  }
}
