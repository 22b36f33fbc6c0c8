import {type ReactNode, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import Animated, {type SharedValue} from 'react-native-reanimated'
import {BackArrow, Image, PageHeaderBackground} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useSafeAreaInsets} from '@/hooks'
import {rem, theme, useTheme} from '@/theme'
import {brandLogo} from '../brandLogo'
import {AnimatedNameLine, NAME_LINE_HEIGHT} from './AnimatedNameLine'
import {divideTextOnLines} from './divideTextOnLines'
import {
  HEADER_HEIGHT,
  LOGO_OFFSET_TOP,
  LOGO_SIZE,
  useClinicHeaderAnimation,
  useHeaderGrowth,
} from './useClinicHeaderAnimation'

const LINE_LENGTH = 33
const LINE_COUNT = 3

interface ClinicPageHeaderProps {
  scrollY: SharedValue<number>
  name: string
  background?: string
  logo?: string
  /** The strip of tabs. */
  children?: ReactNode
}

/** Which clinic the page is about. It closes to a bar while the page scrolls, and lets touches through to it. */
export function ClinicPageHeader({
  scrollY,
  name,
  background,
  logo,
  children,
}: ClinicPageHeaderProps) {
  const {colors} = useTheme()
  const {top} = useSafeAreaInsets()
  const animation = useClinicHeaderAnimation(scrollY)
  const growth = useHeaderGrowth()
  const [hasLogoFailed, setHasLogoFailed] = useState(false)

  const {width: windowWidth} = useWindowDimensions()
  const [nameWidth, setNameWidth] = useState(0)
  const widen = (lineWidth: number) => setNameWidth(width => Math.max(width, lineWidth))
  // All lines shrink alike if the longest doesn't fit beside the logo.
  const space = windowWidth - animation.collapsedNameLeft - theme.screenHSpace

  const lines = divideTextOnLines(name, LINE_LENGTH)
  // There is space for so many lines. The last one gets the rest, and may end in an ellipsis.
  const shownLines = [
    ...lines.slice(0, LINE_COUNT - 1),
    lines.slice(LINE_COUNT - 1).join(' '),
  ].filter(Boolean)

  return (
    <Animated.View
      // A browser doesn't know this value in an animated style.
      pointerEvents="box-none"
      style={[styles.header, {height: HEADER_HEIGHT + growth + top}, animation.containerStyle]}
    >
      {brandConfig.clinic_info.custom_header_background && background ? (
        <Image source={background} style={styles.background} />
      ) : (
        <PageHeaderBackground />
      )}
      <Animated.View
        onLayout={animation.onLogoLayout}
        style={[styles.logo, {marginTop: top + rem(100)}, animation.logoStyle]}
      >
        <Image
          source={logo && !hasLogoFailed ? logo : brandLogo}
          onError={() => setHasLogoFailed(true)}
          style={styles.logoImage}
        />
      </Animated.View>
      <Animated.View
        role="heading"
        aria-label={name}
        onLayout={animation.onNameLayout}
        style={[styles.name, animation.nameStyle]}
      >
        {shownLines.map((line, index) => (
          <AnimatedNameLine
            // biome-ignore lint/suspicious/noArrayIndexKey: a line has nothing else that is its own
            key={index}
            scrollY={scrollY}
            collapsedLeft={animation.collapsedNameLeft}
            collapsedScale={nameWidth > space ? space / nameWidth : 1}
            onMeasured={widen}
          >
            {line}
          </AnimatedNameLine>
        ))}
      </Animated.View>
      {/* Keeps the tabs in the same place, however long the name is. */}
      <View
        style={{height: (LINE_COUNT - shownLines.length) * NAME_LINE_HEIGHT, pointerEvents: 'none'}}
      />
      <View style={styles.children}>{children}</View>
      <Animated.View
        onLayout={animation.onBackLayout}
        style={[styles.back, {top: top + LOGO_OFFSET_TOP + rem(10)}, animation.backStyle]}
      >
        <BackArrow color={colors.staticWhite} />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'center',
    overflow: 'hidden',
  },
  background: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  logo: {marginBottom: rem(12), pointerEvents: 'none'},
  logoImage: {width: LOGO_SIZE, height: LOGO_SIZE, borderRadius: LOGO_SIZE / 2},
  name: {width: '100%', alignItems: 'center', pointerEvents: 'none'},
  children: {width: '100%', marginTop: rem(10), pointerEvents: 'box-none'},
  back: {position: 'absolute', left: theme.screenHSpace},
})
