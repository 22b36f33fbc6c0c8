/*
 * Draws the open sheets as pages of a single panel that slides up over a backdrop. The list of
 * sheets comes from outside, and closing goes back through the functions of `modalStore`. Each
 * page reports its measured height, the height of the shown page sets that of the panel, and
 * `useSheetAnimation` moves the panel there. The backdrop and a long drag close all sheets, while
 * Back closes just the top one.
 */
import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useTranslation} from '@/i18n'
import {onHardwareBack} from '@/platform/back'
import {noteOtherButtons} from '@/primitives/secondTap'
import {rem, useCommonStyles} from '@/theme'
import {TouchableWithoutFeedback} from '../../buttons/touchables'
import {CLOSE_DURATION, closeModal, closeTopModal, type OpenSheet} from './modalStore'
import {SheetPage} from './SheetPage'
import {useModalSheetStyles} from './useModalSheetStyles'
import {useSheetSpace} from './useSheetSpace'

const OPEN_DURATION = 350
const RESIZE_DURATION = 300
/**
 * The bar to drag by, with its space above and below. It is added to the page's height.
 */
const HANDLE_HEIGHT = rem(6) + 2 * rem(15)

/** All open sheets share this one on the screen: each is a page in it, the newest in front. */
export function BottomSheet({sheets}: {sheets: readonly OpenSheet[]}) {
  const styles = useModalSheetStyles()
  const commonStyles = useCommonStyles()
  const {t} = useTranslation()
  const {keyboardHeight, minPageHeight, pageHeight} = useSheetSpace()
  // By sheet id. Entries stay after a sheet has closed, so the same id starts with its last height
  // when opened again.
  const [contentHeights, setContentHeights] = useState<Record<string, number>>({})

  const isOpen = sheets.some(sheet => !sheet.isClosing)
  // The topmost page that isn't closing. With "a" open and "b" closing above it this is 0, so "b"
  // gets position 1 and moves away. When all are closing it is the last page, which stays visible
  // while the panel slides down.
  const shownIndex = sheets.findLastIndex(sheet => !sheet.isClosing || !isOpen)
  // A page that isn't measured yet has the height of the one below it.
  const contentHeight = sheets
    .slice(0, shownIndex + 1)
    .map(({id}) => contentHeights[id])
    .findLast(height => height !== undefined)
  // With limits of 200 and 600, a content of 100 takes 200 and one of 900 takes 600 and scrolls.
  // Stays undefined until a page is measured.
  const sheetHeight =
    contentHeight &&
    HANDLE_HEIGHT + Math.min(Math.max(contentHeight, minPageHeight), pageHeight) + keyboardHeight

  const {height, offset, backdropStyle, sheetStyle} = useSheetAnimation(isOpen, sheetHeight)

  // When a sheet or page closes, the buttons beneath it can be pressed at once.
  useLayoutEffect(noteOtherButtons, [isOpen, shownIndex])

  useEffect(() => {
    // One handler serves the whole stack and is removed once everything is closing, so a further
    // Back reaches the screen behind.
    if (isOpen) return onHardwareBack(closeTopModal, {isOverlay: true})
  }, [isOpen])

  const drag = Gesture.Pan()
    .enabled(isOpen)
    .onUpdate(({translationY}) => offset.set(translationY))
    .onEnd(({translationY}) => {
      // A drag of less than a quarter of the height returns, taking time in proportion to its
      // length. In a sheet of 400, 60 down goes back in 105 ms, and 100 down closes. These
      // callbacks run on the UI thread, so `closeModal` has to be scheduled on the JavaScript one.
      if (translationY < height.get() / 4) {
        const distance = translationY < 0 ? 0.3 * translationY : translationY
        const duration = Math.abs((OPEN_DURATION * distance) / (height.get() / 2))
        offset.set(withTiming(0, {duration}))
      } else scheduleOnRN(closeModal)
    })

  return (
    <View style={commonStyles.absoluteFill} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Animated.View style={[styles.backdrop, backdropStyle]}>
        <TouchableWithoutFeedback
          style={commonStyles.fill}
          accessibilityLabel={t('common.close')}
          onPress={() => closeModal()}
        />
      </Animated.View>
      <Animated.View role="dialog" aria-modal style={[styles.contentContainer, sheetStyle]}>
        <GestureDetector gesture={drag}>
          <View style={styles.moverContainer}>
            <View style={styles.mover} />
          </View>
        </GestureDetector>
        <View style={[commonStyles.fill, {marginBottom: keyboardHeight}]}>
          {sheets.map((sheet, index) => (
            <SheetPage
              key={sheet.id}
              id={sheet.id}
              position={Math.sign(index - shownIndex)}
              hasBackArrow={sheets
                .slice(0, index)
                .some(lower => !lower.isClosing || sheet.isClosing)}
              canScroll={(contentHeights[sheet.id] ?? 0) > pageHeight}
              onMeasure={measured =>
                setContentHeights(current => ({...current, [sheet.id]: measured}))
              }
            />
          ))}
        </View>
      </Animated.View>
    </View>
  )
}

/**
 * Until a height is known the default of 0 keeps both effects idle and the backdrop clear.
 */
function useSheetAnimation(isOpen: boolean, sheetHeight = 0) {
  const height = useSharedValue(0)
  /** How far the sheet is moved down from its open place. */
  const offset = useSharedValue(0)
  // A ref, so that the second effect sees the change within the same commit, without another
  // render.
  const isMeasured = useRef(false)

  useEffect(() => {
    if (!sheetHeight) return
    if (isMeasured.current) {
      height.set(withTiming(sheetHeight, {duration: RESIZE_DURATION}))
      return
    }
    // The sheet starts below the edge, in its full height.
    isMeasured.current = true
    height.set(sheetHeight)
    offset.set(sheetHeight)
  }, [sheetHeight])

  // Must stand below the effect above, which first puts the sheet under the edge. The other way
  // round it would return early and the sheet would never slide in. It depends on whether there is
  // a height, not on its value, so a resize doesn't restart the sliding.
  useEffect(() => {
    if (!isMeasured.current) return
    offset.set(
      isOpen
        ? withTiming(0, {duration: OPEN_DURATION})
        : withTiming(sheetHeight, {duration: CLOSE_DURATION}),
    )
  }, [isOpen, sheetHeight > 0])

  // Fades with the sheet: at a height of 400 and an offset of 100 it is 0.75. A height of 0 gives
  // 0 and avoids dividing by it.
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: height.get() && Math.min(Math.max(1 - offset.get() / height.get(), 0), 1),
  }))
  const sheetStyle = useAnimatedStyle(() => ({
    height: height.get(),
    // The sheet follows a finger down, but hardly up.
    transform: [{translateY: offset.get() < 0 ? offset.get() / 20 : offset.get()}],
  }))

  return {height, offset, backdropStyle, sheetStyle}
}
