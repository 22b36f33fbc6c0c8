/*
 * Shows the introduction as pages that are swiped sideways, with a dot for each page and a way out
 * at the top. One list of slides feeds the pages, the dots and the check for the last page, so
 * they agree whatever the brand leaves out. The scroll position is turned into an index once it
 * has been still for a moment. Closing early and pressing the button on the last slide end in the
 * same place, which records that the introduction is over.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import {useRef, useState} from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
} from 'react-native'
import {
  onboardingBookingSvg,
  onboardingChatSvg,
  onboardingFamilySvg,
  onboardingWelcomeSvg,
} from '@/assets/illustrations'
import {BorderlessButton, Drawing, GradientButton} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useSafeAreaInsets} from '@/hooks'
import {type TranslationKey, useTranslation} from '@/i18n'
import {setIsOnboardingPassedData} from '@/storage/deviceFlags'
import {setIsOnboardingPassed, useAppDispatch} from '@/store'
import {AppText, createStylesHook, fonts, rem} from '@/theme'

interface Slide {
  /**
   * SVG markup, handed to the drawing as it is, not an address or a file name.
   */
  picture: string
  /** One key for each line. */
  title: TranslationKey[]
  description: TranslationKey[]
}

const BOOKING_DESCRIPTION: TranslationKey[] = [
  'OnBoarding.justSelectNecessary',
  'OnBoarding.specialistAndMakeAppointment',
  'OnBoarding.throughTheApplication',
]

/**
 * Stands apart from the list because it depends on a brand setting. Without telemedicine there are
 * three slides and the last index is 2, with it four and 3.
 */
const CONSULTATIONS: Slide = {
  picture: onboardingChatSvg,
  title: ['OnBoarding.getConsultations', 'OnBoarding.fromSpecialistsInstantly'],
  description: [
    'OnBoarding.askAnyQuestions',
    'OnBoarding.ofInterestToQualified',
    'OnBoarding.doctorsAtConvenientTime',
  ],
}

/**
 * The first title key of a slide also serves as its React key, for the page and for the dot, so no
 * two slides may begin with the same one.
 */
const SLIDES: Slide[] = [
  {
    picture: onboardingWelcomeSvg,
    title: ['OnBoarding.welcome'],
    description: ['OnBoarding.healthCareBecameEasier'],
  },
  {
    picture: onboardingBookingSvg,
    title: ['OnBoarding.makeAppointmentWithDoctor', 'OnBoarding.withoutQueues'],
    description: BOOKING_DESCRIPTION,
  },
  ...(brandConfig.abilities.is_telemed_available ? [CONSULTATIONS] : []),
  {
    picture: onboardingFamilySvg,
    title: [
      'OnBoarding.keepAllHealthData',
      'OnBoarding.ofYourFamilyInOneApp',
      'OnBoarding.noPapers',
    ],
    description: BOOKING_DESCRIPTION,
  },
]

/** Shown once for each installation. */
export function OnBoarding() {
  const dispatch = useAppDispatch()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const {activeIndex, onScroll} = useActiveSlide()

  // Both steps are needed. The stored flag is for later starts of the app, while the one in the
  // store makes AppStack work out its step again and leave this screen now.
  const finish = () => {
    setIsOnboardingPassedData(true)
    dispatch(setIsOnboardingPassed(true))
  }

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <CloseButton onPress={finish} />
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {SLIDES.map(slide => (
          <SlideView key={slide.title[0]} {...slide} />
        ))}
      </ScrollView>
      <SliderDots activeIndex={activeIndex} />
      <View style={styles.footer}>
        {activeIndex === SLIDES.length - 1 && (
          <GradientButton withShadow={false} style={styles.startButton} onPress={finish}>
            Начать
          </GradientButton>
        )}
      </View>
    </View>
  )
}

/**
 * Milliseconds without a scroll event after which the slide counts as settled. It has to stay well
 * above the 16 ms throttle of the scroll view, or the timer would fire in the middle of a swipe.
 */
const SETTLE_TIME = 80

/** The slide on which the scrolling has come to rest. A browser doesn't tell when that is. */
function useActiveSlide() {
  const [activeIndex, setActiveIndex] = useState(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // Each event cancels the timer of the one before, so the index changes after the last event. The
  // offset is divided by the visible width and rounded: 750 / 375 gives 2, and a rest slightly off
  // at 748 still gives 2.
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {contentOffset, layoutMeasurement} = nativeEvent
    clearTimeout(timer.current)
    timer.current = setTimeout(
      () => setActiveIndex(Math.round(contentOffset.x / layoutMeasurement.width)),
      SETTLE_TIME,
    )
  }
  return {activeIndex, onScroll}
}

function CloseButton({onPress}: {onPress: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.topRow}>
      <BorderlessButton
        onPress={onPress}
        accessibilityLabel={t('common.close')}
        style={styles.closeButton}
      >
        <MaterialIcons name="clear" style={styles.closeIcon} />
      </BorderlessButton>
    </View>
  )
}

/**
 * As wide as the window, because the scroll view pages by its own width, which is the window's
 * here. Any other width would let the pages drift away from the index worked out from the offset.
 */
function SlideView({picture, title, description}: Slide) {
  const {t} = useTranslation()
  const {width} = useWindowDimensions()
  const styles = useStyles()
  // Translates each key by itself and puts the results on separate lines of one text, so two keys
  // give two lines.
  const join = (lines: TranslationKey[]) => lines.map(line => t(line)).join('\n')

  return (
    <View style={[styles.slide, {width}]}>
      <View style={styles.picture}>
        <Drawing xml={picture} width="100%" height="100%" />
      </View>
      <AppText align="center" style={styles.title}>
        {join(title)}
      </AppText>
      <AppText type="bodySecondary" align="center">
        {join(description)}
      </AppText>
    </View>
  )
}

/**
 * Goes through the same list as the pages, so the dot at a given index belongs to the page at that
 * index.
 */
function SliderDots({activeIndex}: {activeIndex: number}) {
  const styles = useStyles()
  return (
    <View style={styles.dots}>
      {SLIDES.map(({title}, index) => (
        <View key={title[0]} style={[styles.dot, index === activeIndex && styles.activeDot]} />
      ))}
    </View>
  )
}

/**
 * The footer keeps its height of 70 while it is empty, so the slides don't jump when the button
 * appears on the last one. The dots lie 82 above the bottom, which puts them in the lower padding
 * of the slides, from 70 to 114.
 */
const useStyles = createStylesHook(colors => ({
  screen: {flex: 1, backgroundColor: colors.white},
  topRow: {
    height: rem(36),
    paddingRight: rem(23.4),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  closeButton: {width: rem(36), height: rem(54), alignItems: 'center', justifyContent: 'center'},
  closeIcon: {fontSize: rem(21.6), color: colors.grey},
  slide: {flexGrow: 1, paddingHorizontal: rem(16), paddingBottom: rem(44)},
  // Not `flex: 1`: in a browser the place would be at least as high as the drawing itself.
  picture: {flexGrow: 1, flexShrink: 1, flexBasis: 0, justifyContent: 'center', marginTop: rem(20)},
  title: {fontFamily: fonts.medium, marginBottom: rem(18)},
  dots: {
    position: 'absolute',
    bottom: rem(82),
    alignSelf: 'center',
    flexDirection: 'row',
  },
  dot: {
    width: rem(8),
    height: rem(8),
    marginHorizontal: rem(7),
    borderRadius: rem(4),
    backgroundColor: colors.basedBlue,
    opacity: 0.25,
  },
  activeDot: {opacity: 1},
  footer: {
    minHeight: rem(70),
    paddingHorizontal: rem(72),
    alignItems: 'center',
  },
  startButton: {borderRadius: rem(100)},
}))
