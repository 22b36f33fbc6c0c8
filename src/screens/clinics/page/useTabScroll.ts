import {useWindowDimensions} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import type {ClinicFilial} from '@/api/schema'
import {useCollapsingScroll} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {rem, theme} from '@/theme'
import {
  HEADER_ANIMATION_DISTANCE,
  HEADER_HEIGHT,
  HEADER_HEIGHT_COLLAPSED,
  useHeaderGrowth,
} from './useClinicHeaderAnimation'

export interface ClinicTabProps {
  clinic: ClinicFilial
  scrollY: SharedValue<number>
}

/** For the animated scroll view or list of a tab: it scrolls by itself and moves the page's header. */
export function useTabScroll(scrollY: SharedValue<number>) {
  const {height} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  const growth = useHeaderGrowth()
  const {scrollProps} = useCollapsingScroll(HEADER_ANIMATION_DISTANCE, scrollY)
  return {
    ...scrollProps,
    contentContainerStyle: {
      // Enough space to scroll until the header is closed, however short the tab is.
      minHeight: height + HEADER_ANIMATION_DISTANCE,
      paddingTop: top + HEADER_HEIGHT + growth + rem(16),
      paddingBottom: top + HEADER_HEIGHT_COLLAPSED + growth + bottom,
      paddingHorizontal: theme.screenHSpace,
    },
  }
}
