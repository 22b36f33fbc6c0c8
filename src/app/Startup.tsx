/*
 * Fills the screen while the server's configuration is being fetched: background, logo, progress
 * bar and, if something goes wrong, the reason with a button to try again. The progress comes from
 * AppStack, 10 while waiting and 100 once the configuration is there. The error part reads the
 * state of the request by itself and can start it anew. Leaving the screen is decided in AppStack,
 * not here.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {useAppInfo} from '@/api'
import {Drawing, GradientButton, Image} from '@/components'
import {useInternetConnectionInfo, useTimer} from '@/hooks'
import {useTranslation} from '@/i18n'
import {splash} from '@/platform/splash'
import {TransitionView} from '@/primitives/transitionView'
import {useDevSettings} from '@/store'
import {AppText, createStylesHook, rem, useCommonStyles, useTheme} from '@/theme'
import {showFlashMessage} from '@/utils/flashMessage'

const logoStart = require('@brand/assets/img/logo_start.png')

const PUBLISHER = `Vistule ${new Date().getFullYear()}`

/** The start screen. It takes over from the picture that the phone shows while the app loads. */
export function Startup({progress = 0}: {progress?: number}) {
  const styles = useStyles()
  // Runs after the first render is in place, so the phone's own picture gives way to a screen that
  // is already drawn.
  useEffect(splash.hide, [])

  return (
    <View style={styles.screen}>
      <Background />
      <View style={styles.content}>
        <Logo />
        <ProgressBar progress={progress} />
        <StartupError />
      </View>
      <AppText align="center" style={styles.footer}>
        {PUBLISHER}
      </AppText>
    </View>
  )
}

/**
 * With "slice" the drawing covers the whole screen and the excess is cut off. On a screen of 750
 * by 1000 the scale is 750 / 375 = 2, so the height becomes 1624 and the top and bottom are
 * cropped evenly.
 */
const makeBackground = (fill: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 812" preserveAspectRatio="xMidYMid slice">
  <path fill="${fill}" d="M-40 62C18 22 96 34 132 86c34 50 12 96-12 140-28 50-66 92-122 84-40-6-66-38-70-88-4-60-6-128 32-160Z
    M330 214c22-20 62-18 74 8 12 28-2 62-30 70-26 6-54-8-58-34-2-18 2-32 14-44Z
    M232 520c46-44 118-60 172-34 50 24 68 84 62 144-8 76-54 140-126 152-70 12-142-26-158-92-16-64 8-130 50-170Z"/>
</svg>`

function Background() {
  const {isDark} = useTheme()
  const {absoluteFill} = useCommonStyles()
  const fill = isDark ? '#1C1C1E' : brandImagesColors.main300
  return <Drawing xml={makeBackground(fill)} width="100%" height="100%" style={absoluteFill} />
}

/** With several clinics there is no logo until one of them is chosen. */
function Logo() {
  const styles = useStyles()
  const {items, selectedDevSetting} = useDevSettings()
  if (items.length > 1 && !selectedDevSetting?.isSelected) return null

  // A brand with a single clinic keeps the bundled logo, even if its item has a picture. The
  // bundled one also steps in when the chosen clinic has none.
  const clinicLogo = items.length > 1 ? selectedDevSetting?.appCode.image_start : undefined
  return <Image source={clinicLogo ?? logoStart} contentFit="contain" style={styles.logo} />
}

function ProgressBar({progress}: {progress: number}) {
  const {t} = useTranslation()
  const styles = useStyles()
  // Rendered empty first, so that the first part is seen to grow, too.
  const [width, setWidth] = useState(0)
  // The bar starts at 0, and this moves it to 10 and later to 100, each time with the 200 ms
  // transition. That fits into the 500 ms which AppStack waits before it finishes the start-up.
  useEffect(() => setWidth(progress), [progress])

  return (
    <View
      role="progressbar"
      aria-label={t('accessibility.loading')}
      aria-valuenow={progress}
      style={styles.track}
    >
      <TransitionView transition={growing} style={[styles.bar, {width: `${width}%`}]} />
    </View>
  )
}

/** Without a connection the attempts go on for a minute and a half. The patient hears of it sooner. */
const FIRST_WORD_AFTER = 10_000

/** Why the server's configuration isn't there, and a way to ask again. */
function StartupError() {
  const {t} = useTranslation()
  const {error: appInfoError, isLoaded, reload} = useAppInfo()
  const {isConnectedToInternet} = useInternetConnectionInfo()
  const {elapsedTime, start: waitAnew} = useTimer(FIRST_WORD_AFTER, true, FIRST_WORD_AFTER)
  const styles = useStyles()
  // Covers the time in which attempts are still going on and no error has been reported. Once the
  // configuration is loaded, the elapsed time no longer matters.
  const slowness = !isLoaded && elapsedTime > 0 ? t('errors.networkError') : undefined
  // A missing connection comes first, since it explains the rest. Then the request's own error is
  // preferred to the general remark about slowness.
  const error = isConnectedToInternet ? (appInfoError ?? slowness) : t('errors.noInternet')

  // The wait begins again together with the request, so the new attempt gets its full ten seconds
  // before it is called slow.
  const askAgain = () => {
    waitAnew()
    reload()
  }

  // Depends on the text, so rendering again with the same error doesn't repeat the message. A
  // different error, or the same one after a clear spell, is shown anew.
  useEffect(() => {
    if (error) showFlashMessage({text: error})
  }, [error])

  if (!error) return null
  return (
    <View style={styles.error}>
      <AppText align="center">{error}</AppText>
      {isConnectedToInternet && (
        <AppText type="caption" align="center">
          {t('errors.tryLaterHint')}
        </AppText>
      )}
      <GradientButton isSecondary withShadow={false} style={styles.refresh} onPress={askAgain}>
        {t('common.refresh')}
      </GradientButton>
    </View>
  )
}

const growing = {transitionProperty: 'width', transitionDuration: 200} as const

/**
 * The footer tells the theme by comparing the colour objects themselves, not their values. A copy
 * of the light colours would be taken for the dark theme.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  screen: {flex: 1, backgroundColor: colors.white},
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(16)},
  logo: {width: rem(150), height: rem(110)},
  track: {
    width: rem(150),
    height: rem(6),
    marginTop: rem(16),
    borderRadius: rem(2),
    overflow: 'hidden',
    backgroundColor: colors.extraLightGrey,
  },
  bar: {
    height: '100%',
    borderRadius: rem(2),
    backgroundColor: colors.basedBlue,
  },
  error: {width: '100%', maxWidth: rem(320), marginTop: rem(16), gap: rem(6)},
  refresh: {marginTop: rem(10)},
  footer: {paddingBottom: rem(16), color: colors === colorsLightTheme ? colors.grey : colors.black},
}))
