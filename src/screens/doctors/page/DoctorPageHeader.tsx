/*
 * Draws the doctor page's header over the scrolling content and folds it as scrollY grows.
 * useHeaderHeights supplies the open height and the distance of the animation; useHeaderAnimation
 * combines these with the scroll position and returns a style for each moving part. The photo,
 * name, specialization and children also report their layout back to it through onLayout, so a
 * part's style and its handler have to stay wired together.
 */
import type {ReactNode} from 'react'
import {useWindowDimensions} from 'react-native'
import Animated, {type SharedValue} from 'react-native-reanimated'
import type {ClinicDoctor} from '@/api/schema'
import {BackArrow, BorderlessButton, PageHeaderBackground} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useNavigation} from '@/scenes'
import {createStylesHook, rem, useTheme} from '@/theme'
import {formatDoctorFullName} from '@/utils/doctors'
import {StarRating} from '../reviews/StarRating'
import {MovingText} from './MovingText'
import {Photo} from './Photo'
import {NAV_LEFT_PADDING, useHeaderAnimation, useHeaderHeights} from './useHeaderAnimation'

interface DoctorPageHeaderProps {
  /** Absent until the doctor's data has come. */
  doctor?: ClinicDoctor
  specialization?: string
  /**
   * Changes the header's height, so it must equal the value that the page passes to
   * useHeaderHeights for its own paddings.
   */
  isRatingVisible: boolean
  /**
   * Written by the page's scrolling and read by the animation; a change of a shared value doesn't
   * render the component again.
   */
  scrollY: SharedValue<number>
  /** The strip of tabs. */
  children?: ReactNode
}

/** Who the page is about. It closes to a bar while the page scrolls, and lets touches through to it. */
export function DoctorPageHeader({
  doctor,
  specialization,
  isRatingVisible,
  scrollY,
  children,
}: DoctorPageHeaderProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const {top: topInset} = useSafeAreaInsets()
  const {width: deviceWidth} = useWindowDimensions()
  // These heights don't include the status bar, so the inset is added wherever the header is
  // placed: an open height of 200 with an inset of 47 gives a box of 247. The top padding and the
  // back arrow shift by the same inset.
  const {open, animationDistance} = useHeaderHeights(isRatingVisible)
  const animation = useHeaderAnimation({scrollY, animationDistance, topInset, deviceWidth})
  // Called without a doctor too. An empty result leaves out the name, while the background, the
  // photo's place and the back arrow are drawn from the start.
  const fullName = formatDoctorFullName(doctor)

  // With box-none the container itself takes no touches but its children still can, so a drag that
  // begins on an empty part scrolls the page below while the tabs, rating and back arrow respond.
  // The rating also checks for the doctor, whose id its press needs.
  return (
    <Animated.View
      // A browser doesn't know this value in an animated style.
      pointerEvents="box-none"
      style={[
        styles.header,
        {height: open + topInset, paddingTop: rem(50) + topInset},
        animation.containerStyle,
      ]}
    >
      <PageHeaderBackground />
      <Photo
        photoUrl={doctor?.doctor.photoUrl}
        style={animation.photoStyle}
        onLayout={animation.onPhotoLayout}
      />
      {!!fullName && (
        <MovingText
          type="h4"
          role="heading"
          hasLittleSpace
          numberOfLines={1}
          style={styles.fullName}
          textStyle={styles.text}
          movingStyle={animation.fullNameStyle}
          onLayout={animation.onFullNameLayout}
        >
          {fullName}
        </MovingText>
      )}
      {!!specialization && (
        <MovingText
          type="h3"
          hasLittleSpace
          numberOfLines={2}
          style={styles.specialization}
          textStyle={styles.specializationText}
          movingStyle={animation.specializationStyle}
          onLayout={animation.onSpecializationLayout}
        >
          {specialization}
        </MovingText>
      )}
      {isRatingVisible && doctor && (
        <Animated.View style={[styles.rating, animation.ratingStyle]}>
          <BorderlessButton
            onPress={() => navigation.navigate('DoctorReviews', {doctorId: doctor.doctor.id})}
          >
            <StarRating
              rating={doctor.doctor.rating}
              maxRating={5}
              color={colors.staticWhite}
              showRatingText
            />
          </BorderlessButton>
        </Animated.View>
      )}
      <Animated.View
        pointerEvents="box-none"
        onLayout={animation.onChildrenLayout}
        style={[styles.children, animation.childrenStyle]}
      >
        {children}
      </Animated.View>
      <Animated.View style={[styles.back, {top: rem(25) + topInset}, animation.navContainerStyle]}>
        <BackArrow color={colors.staticWhite} />
      </Animated.View>
    </Animated.View>
  )
}

/**
 * The zIndex keeps the header above the scroll view, which comes later among its siblings and
 * would otherwise cover it. Hidden overflow cuts off whatever the closing box no longer has room
 * for.
 */
const useStyles = createStylesHook(colors => ({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'center',
    overflow: 'hidden',
  },
  fullName: {marginBottom: rem(5)},
  text: {color: colors.staticWhite},
  specialization: {marginBottom: rem(16)},
  specializationText: {color: colors.staticWhite, fontSize: rem(14), lineHeight: rem(16)},
  rating: {marginBottom: rem(16)},
  children: {width: '100%'},
  back: {position: 'absolute', left: NAV_LEFT_PADDING},
}))
