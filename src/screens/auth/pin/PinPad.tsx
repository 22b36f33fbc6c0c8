/*
 * Lays out the keys of a PIN pad: three rows of digits from a table, then a row with a left key,
 * zero and a right key. It keeps no digits itself. Each press goes out through a callback, and the
 * caller tells by `hasContent` whether anything is typed, which decides what the right slot shows.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {BorderlessButton, Drawing} from '@/components'
import type {ColorPalette} from '@/config/colors'
import {useTranslation} from '@/i18n'
import {rem, useTheme} from '@/theme'
import {NumberButton} from './NumberButton'
import {TextKey} from './TextKey'

export interface PinPadKeys {
  /** Takes the place of the "Reset" key. */
  renderLeftButton?: () => ReactNode
  /** Shown while nothing is typed. */
  renderRightButton?: () => ReactNode
}

interface PinPadProps extends PinPadKeys {
  hasContent: boolean
  onPressNumber: (number: number) => void
  /**
   * Has no key while `renderLeftButton` returns a node; if that returns null or undefined, the
   * "Reset" key comes back.
   */
  onPressReset: () => void
  onPressRemove: () => void
}

/**
 * The first number of a row is also its React key, so no two rows may begin alike.
 */
const NUMBER_ROWS = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
]

export function PinPad({
  hasContent,
  onPressNumber,
  onPressReset,
  onPressRemove,
  renderLeftButton,
  renderRightButton,
}: PinPadProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()

  return (
    <View style={styles.pad}>
      {NUMBER_ROWS.map(numbers => (
        <View key={numbers[0]} style={styles.row}>
          {numbers.map(number => (
            <NumberButton key={number} number={number} onPress={onPressNumber} />
          ))}
        </View>
      ))}
      <View style={styles.row}>
        <View style={styles.slot}>
          {renderLeftButton?.() ?? <TextKey onPress={onPressReset}>{t('common.reset')}</TextKey>}
        </View>
        <NumberButton number={0} onPress={onPressNumber} />
        <View style={styles.slot}>
          {hasContent ? (
            <BorderlessButton
              accessibilityLabel={t('common.delete')}
              onPress={onPressRemove}
              style={styles.backspace}
            >
              <Drawing xml={makeBackspace(colors)} width={rem(32)} height={rem(24)} />
            </BorderlessButton>
          ) : (
            <Animated.View style={fadingIn}>{renderRightButton?.()}</Animated.View>
          )}
        </View>
      </View>
    </View>
  )
}

/**
 * The colours are written into the SVG text, so it is built from the current palette at each
 * render that shows the key.
 */
const makeBackspace = ({extraLightGrey, grey}: ColorPalette) =>
  `<svg viewBox="0 0 32 24" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M10.6 0H29a3 3 0 0 1 3 3v18a3 3 0 0 1-3 3H10.6a3 3 0 0 1-2.3-1L.7 14a3 3 0 0 1 0-4l7.6-9a3 3 0 0 1 2.3-1Z" fill="${extraLightGrey}"/>
  <path d="m15 7.5 9 9m0-9-9 9" stroke="${grey}" stroke-width="2" stroke-linecap="round"/>
</svg>`

/**
 * Plays when the view mounts. Typing the first digit unmounts it, so the button fades in again
 * each time the pad becomes empty.
 */
const fadingIn = {
  animationName: {from: {opacity: 0}, to: {opacity: 1}},
  animationDuration: '200ms',
} as const

/**
 * At full height each of the four rows gets `rem(85)`, and its padding leaves about `rem(75)`; a
 * `slot` is a square of that side and shrinks with the row.
 */
const styles = StyleSheet.create({
  // Where there is less space, all keys get smaller together.
  pad: {width: rem(290), height: 4 * rem(85), flexShrink: 1},
  row: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: rem(5),
  },
  slot: {height: '100%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center'},
  backspace: {padding: rem(16)},
})
