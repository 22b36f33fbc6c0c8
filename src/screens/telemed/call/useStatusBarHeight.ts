import {StatusBar} from 'react-native'
import {useSafeAreaInsets} from '@/hooks'

export function useStatusBarHeight(): number {
  // The height changes together with the insets, and these cause a render.
  useSafeAreaInsets()
  return StatusBar.currentHeight ?? 0
}
