/*
 * Draws one page of a sheet and slides it sideways as its position changes. The content comes from
 * the store by id, so the page and the owner of the content render independently. Heights flow the
 * other way: the scroll view measures its content, and the settled value goes to `onMeasure`.
 */
import {useEffect, useRef} from 'react'
import {ScrollView, useWindowDimensions, View} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {useCovered} from '@/primitives/covered'
import {moveFocusInto, nameWindow} from '@/primitives/focus'
import {noFocusRing} from '@/primitives/noFocusRing'
import {useCommonStyles} from '@/theme'
import {BackArrow} from '../../buttons/BackArrow'
import {CannotRender} from '../../pages/CannotRender'
import {Guard} from '../../pages/Guard'
import {InSheet} from './inSheet'
import {closeModal, sheetContents} from './modalStore'
import {useModalSheetStyles} from './useModalSheetStyles'
import {useSheetSpace} from './useSheetSpace'

const SLIDE_DURATION = 300
/**
 * Counted anew from each change of height, in milliseconds.
 */
const MEASURE_DELAY = 100

interface SheetPageProps {
  id: string
  /** 0 is shown, -1 lies to the left, 1 to the right. */
  position: number
  hasBackArrow: boolean
  canScroll: boolean
  onMeasure: (contentHeight: number) => void
}

export function SheetPage({id, position, hasBackArrow, canScroll, onMeasure}: SheetPageProps) {
  const styles = useModalSheetStyles()
  const commonStyles = useCommonStyles()
  const {width} = useWindowDimensions()
  const {paddingBottom} = useSheetSpace()
  const content = sheetContents.useContent(id)
  const reportHeight = useSettledHeight(onMeasure)

  // The first page comes up with the sheet, a later one from the right.
  const slide = useSharedValue(hasBackArrow ? 1 : 0)
  useEffect(() => {
    slide.set(withTiming(position, {duration: SLIDE_DURATION}))
  }, [position])
  // In a window 400 wide, position 1 puts the page at 400, 0 at 0 and -1 at -400.
  const slideStyle = useAnimatedStyle(() => ({transform: [{translateX: slide.get() * width}]}))

  const page = useRef<View>(null)
  useEffect(() => moveFocusInto(page.current), [])
  // Runs again when the content changes, and only for the page in view, so a covered page doesn't
  // name the window.
  useEffect(() => {
    if (position === 0) nameWindow(page.current)
  }, [position, content])

  return (
    <Animated.View
      ref={page}
      tabIndex={-1}
      style={[commonStyles.absoluteFill, noFocusRing, slideStyle]}
      {...useCovered(position !== 0)}
    >
      <ScrollView
        scrollEnabled={canScroll}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={reportHeight}
        contentContainerStyle={{paddingBottom}}
      >
        {hasBackArrow && (
          <View style={styles.backArrowContainer}>
            <BackArrow onPress={() => closeModal(id)} />
          </View>
        )}
        <Guard of={content} renderFailure={retry => <CannotRender onRetry={retry} />}>
          <InSheet value>{content}</InSheet>
        </Guard>
      </ScrollView>
    </Animated.View>
  )
}

/** Reports the first height at once, and of a burst of later ones only the last. */
function useSettledHeight(report: (height: number) => void) {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isFirst = useRef(true)
  // A page that has gone must not report a height that was still waiting.
  useEffect(() => () => clearTimeout(pending.current), [])

  // Heights of 300, then 320 and 340 within 100 ms give two reports: 300 at once and 340 after the
  // pause.
  return (_width: number, height: number) => {
    // Also drops a waiting height, so an older value can't arrive after a newer one.
    clearTimeout(pending.current)
    if (isFirst.current) report(height)
    else pending.current = setTimeout(() => report(height), MEASURE_DELAY)
    isFirst.current = false
  }
}
