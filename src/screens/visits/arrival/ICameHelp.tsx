import Animated, {interpolate} from 'react-native-reanimated'
import {Portal} from '@/components'
import {useTranslation} from '@/i18n'
import {COVERED} from '@/primitives/covered'
import {AppText, createStylesHook, rem} from '@/theme'
import {useAppearanceAnimation} from './useAppearanceAnimation'

const HELP_HEIGHT = rem(60)

const getSlideAnimation = (progress: number, topInset: number) => {
  'worklet'
  return {transform: [{translateY: interpolate(progress, [0, 1], [-HELP_HEIGHT, topInset])}]}
}

/** Says at the top of the screen how long to hold the button. */
export function ICameHelp({isVisible}: {isVisible: boolean}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {style} = useAppearanceAnimation(isVisible, getSlideAnimation)
  return (
    <Portal>
      <Animated.View {...(!isVisible && COVERED)} style={[styles.banner, style]}>
        <AppText role="alert" align="center" maxFontSizeMultiplier={1.4} style={styles.text}>
          {t('VisitInfo.cameHelp')}
        </AppText>
      </Animated.View>
    </Portal>
  )
}

const useStyles = createStylesHook(colors => ({
  banner: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: HELP_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: rem(16),
    backgroundColor: colors.redBrick,
  },
  text: {color: colors.staticWhite},
}))
