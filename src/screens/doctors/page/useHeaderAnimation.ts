import {useWindowDimensions} from 'react-native'
import {type SharedValue, useAnimatedStyle} from 'react-native-reanimated'
import {clampedInterpolate, getScaleOffset} from '@/components'
import {useLayout} from '@/hooks'
import {rem} from '@/theme'

export const PHOTO_SIZE = rem(180)
const PHOTO_COLLAPSED_SCALE = 0.25
const collapsedPhotoSize = PHOTO_SIZE * PHOTO_COLLAPSED_SCALE

export const NAV_LEFT_PADDING = rem(16)
const BACK_ARROW_WIDTH = rem(24)
const COLLAPSED_CONTENT_LEFT = NAV_LEFT_PADDING + BACK_ARROW_WIDTH + NAV_LEFT_PADDING
const collapsedTextLeft = COLLAPSED_CONTENT_LEFT + collapsedPhotoSize + NAV_LEFT_PADDING

/** Below the status bar. */
const COLLAPSED_PHOTO_TOP = rem(10)
const COLLAPSED_NAME_TOP = rem(15)
const COLLAPSED_SPECIALIZATION_TOP = rem(35)
const COLLAPSED_CHILDREN_TOP = rem(64)

const NAME_HEIGHT = rem(20)
const SPECIALIZATION_HEIGHT = rem(32)
const RATING_HEIGHT = rem(20)
const TAB_HEIGHT = rem(18)

/** How much higher the texts are in the letter size that the patient has set on the phone. */
function useTextGrowth() {
  const growth = useWindowDimensions().fontScale - 1
  const name = NAME_HEIGHT * growth
  const person = name + SPECIALIZATION_HEIGHT * growth
  return {name, person, rating: RATING_HEIGHT * growth, tabs: TAB_HEIGHT * growth}
}

/** Without the status bar. */
export function useHeaderHeights(isRatingVisible: boolean) {
  const {person, rating, tabs} = useTextGrowth()
  const texts = person + tabs
  const open = (isRatingVisible ? rem(410) + rating : rem(360)) + texts
  const collapsed = rem(115) + texts
  return {open, collapsed, animationDistance: open - collapsed}
}

interface HeaderAnimationOptions {
  scrollY: SharedValue<number>
  animationDistance: number
  topInset: number
  deviceWidth: number
}

/**
 * Moves the parts of the open header to their places in the closed one. The layouts are measured when
 * the header is rendered and stay as they are while it moves.
 */
export function useHeaderAnimation({
  scrollY,
  animationDistance,
  topInset,
  deviceWidth,
}: HeaderAnimationOptions) {
  const {layout: photo, onLayout: onPhotoLayout} = useLayout()
  const {layout: fullName, onLayout: onFullNameLayout} = useLayout()
  const {layout: specialization, onLayout: onSpecializationLayout} = useLayout()
  const {layout: children, onLayout: onChildrenLayout} = useLayout()
  const growth = useTextGrowth()

  // Each style has to read the offset itself, or it wouldn't follow it.
  const follow = (offset: number, start: number, end: number) => {
    'worklet'
    return clampedInterpolate(offset, animationDistance, [start, end])
  }
  /** How far a part moves down in the header, which itself moves up, to end `top` below the status bar. */
  const getWayDown = (y: number, top: number) => animationDistance + topInset + top - y
  /** A text keeps its width if that fits beside the photo. */
  const followWidth = (offset: number, width: number) => {
    'worklet'
    // Measured widths are rounded. A text that is too narrow by a fraction would lose a word.
    const open = width ? Math.ceil(width) + 1 : deviceWidth
    return follow(offset, open, Math.min(open, deviceWidth - collapsedTextLeft - NAV_LEFT_PADDING))
  }

  const photoLeft = photo.x + getScaleOffset(photo.width, PHOTO_COLLAPSED_SCALE)
  const photoTop = photo.y + getScaleOffset(photo.height, PHOTO_COLLAPSED_SCALE)
  const photoWayDown = getWayDown(photoTop, COLLAPSED_PHOTO_TOP)
  const fullNameWayDown = getWayDown(fullName.y, COLLAPSED_NAME_TOP)
  const specializationTop = COLLAPSED_SPECIALIZATION_TOP + growth.name
  const specializationWayDown = getWayDown(specialization.y, specializationTop)
  const childrenWayDown = getWayDown(children.y, COLLAPSED_CHILDREN_TOP + growth.person)

  return {
    onPhotoLayout,
    onFullNameLayout,
    onSpecializationLayout,
    onChildrenLayout,
    containerStyle: useAnimatedStyle(() => ({
      transform: [{translateY: follow(scrollY.get(), 0, -animationDistance)}],
    })),
    navContainerStyle: useAnimatedStyle(() => ({
      transform: [{translateY: follow(scrollY.get(), 0, animationDistance)}],
    })),
    photoStyle: useAnimatedStyle(() => ({
      transform: [
        {translateX: follow(scrollY.get(), 0, COLLAPSED_CONTENT_LEFT - photoLeft)},
        {translateY: follow(scrollY.get(), 0, photoWayDown)},
        {scale: follow(scrollY.get(), 1, PHOTO_COLLAPSED_SCALE)},
      ],
    })),
    fullNameStyle: useAnimatedStyle(() => ({
      maxWidth: followWidth(scrollY.get(), fullName.width),
      transform: [
        {translateX: follow(scrollY.get(), 0, collapsedTextLeft - fullName.x)},
        {translateY: follow(scrollY.get(), 0, fullNameWayDown)},
      ],
    })),
    specializationStyle: useAnimatedStyle(() => ({
      maxWidth: followWidth(scrollY.get(), specialization.width),
      transform: [
        {translateX: follow(scrollY.get(), 0, collapsedTextLeft - specialization.x)},
        {translateY: follow(scrollY.get(), 0, specializationWayDown)},
      ],
    })),
    ratingStyle: useAnimatedStyle(() => ({
      // Invisible before the texts pass over it.
      opacity: clampedInterpolate(scrollY.get(), animationDistance / 2, [1, 0]),
      // What can't be seen must not be pressed either.
      transform: [{translateY: scrollY.get() < animationDistance ? 0 : -animationDistance}],
    })),
    childrenStyle: useAnimatedStyle(() => ({
      transform: [{translateY: follow(scrollY.get(), 0, childrenWayDown)}],
    })),
  }
}
