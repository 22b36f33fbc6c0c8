import {StatusBar} from 'react-native'
import {useSafeAreaInsets} from '@/hooks'

export function useStatusBarHeight(): number {
  // The height changes together with the insets, which redraw the screen.
  useSafeAreaInsets()
  return StatusBar.currentHeight ?? 0
}
