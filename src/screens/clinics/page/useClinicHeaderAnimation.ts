import {useWindowDimensions} from 'react-native'
import {type SharedValue, useAnimatedStyle} from 'react-native-reanimated'
import {clampedInterpolate, getScaleOffset} from '@/components'
import {useLayout, useSafeAreaInsets} from '@/hooks'
import {rem} from '@/theme'

/** Without the status bar. */
export const HEADER_HEIGHT = rem(320)
export const HEADER_HEIGHT_COLLAPSED = rem(130)
export const HEADER_ANIMATION_DISTANCE = HEADER_HEIGHT - HEADER_HEIGHT_COLLAPSED

/** Three lines of the name and one of the tabs. */
const TEXTS_HEIGHT = rem(78)

/** How much higher the header is, open and closed, with the letters that the patient has set on the phone. */
export const useHeaderGrowth = () => TEXTS_HEIGHT * (useWindowDimensions().fontScale - 1)

export const LOGO_SIZE = rem(80)
export const LOGO_FINAL_SCALE = 0.5
/** The logo's distance from the status bar in the closed header. */
export const LOGO_OFFSET_TOP = rem(16)

const LOGO_INSET = getScaleOffset(LOGO_SIZE, LOGO_FINAL_SCALE)
/** Left and right of the closed header's logo. */
const LOGO_GAP = rem(12)

function follow(offset: number, start: number, end: number) {
  'worklet'
  return clampedInterpolate(offset, HEADER_ANIMATION_DISTANCE, [start, end])
}

/** Moves the logo beside the back arrow and the name beside the logo while the page scrolls. */
export function useClinicHeaderAnimation(scrollY: SharedValue<number>) {
  const {top} = useSafeAreaInsets()
  const {layout: back, onLayout: onBackLayout} = useLayout()
  const {layout: logo, onLayout: onLogoLayout} = useLayout()
  const {layout: name, onLayout: onNameLayout} = useLayout()

  /** How far a part moves down in the header, which itself moves up, to end at `y` below the status bar. */
  const getWayDown = (from: number, y: number) => HEADER_ANIMATION_DISTANCE + top + y - from

  const logoLeft = back.x + back.width + LOGO_GAP
  const logoWayRight = logoLeft - logo.x - LOGO_INSET
  const logoWayDown = getWayDown(logo.y + LOGO_INSET, LOGO_OFFSET_TOP)
  const collapsedLogoMiddle = LOGO_OFFSET_TOP + (LOGO_SIZE * LOGO_FINAL_SCALE) / 2
  const nameWayDown = getWayDown(name.y + name.height / 2, collapsedLogoMiddle)

  return {
    onBackLayout,
    onLogoLayout,
    onNameLayout,
    /** Where the lines of the name begin in the closed header. */
    collapsedNameLeft: logoLeft + LOGO_SIZE * LOGO_FINAL_SCALE + LOGO_GAP,
    containerStyle: useAnimatedStyle(() => ({
      transform: [{translateY: follow(scrollY.get(), 0, -HEADER_ANIMATION_DISTANCE)}],
    })),
    backStyle: useAnimatedStyle(() => ({
      transform: [{translateY: follow(scrollY.get(), 0, HEADER_ANIMATION_DISTANCE)}],
    })),
    logoStyle: useAnimatedStyle(() => ({
      transform: [
        {translateX: follow(scrollY.get(), 0, logoWayRight)},
        {translateY: follow(scrollY.get(), 0, logoWayDown)},
        {scale: follow(scrollY.get(), 1, LOGO_FINAL_SCALE)},
      ],
    })),
    nameStyle: useAnimatedStyle(() => ({
      transform: [{translateY: follow(scrollY.get(), 0, nameWayDown)}],
    })),
  }
}
