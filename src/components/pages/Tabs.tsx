/*
 * Lays tabs of equal width over a highlight that slides between them. A press and the end of a
 * drag both go through `choose`, which marks the tab at once and tells the owner a moment later,
 * or puts the mark back if the tab is disabled. The marked index is local state that follows
 * `selectedKey`, so the highlight can run ahead of the owner. Places are worked out from the
 * measured width of the row, so before the first layout there is neither a highlight nor dragging.
 */
import {useEffect, useState} from 'react'
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {type CSSTransitionProperties, cubicBezier} from 'react-native-reanimated'
import {useLayout} from '@/hooks/useLayout'
import {borderRadius, brandStyles, createStylesHook, rem, textStyles, useTheme} from '@/theme'
import {TouchableWithoutFeedback} from '../buttons/touchables'
import {Row} from './Row'

export interface TabRecord<Key extends string = string> {
  key: Key
  title: string
  disabled?: boolean
}

export interface TabsProps<Key extends string> {
  tabs: TabRecord<Key>[]
  /** The first tab is shown as chosen when none has this key. */
  selectedKey?: Key
  onChangeTab: (key: Key) => void
  onPressDisabledTab?: () => void
  style?: StyleProp<ViewStyle>
}

/** The space between the highlight and the edges of its tab. */
const SELECTED_TAB_PADDING = rem(2)
/** Lets the highlight start to move before the owner renders another list. */
const REPORT_DELAY = 50

/** A strip of tabs. The highlight under the chosen one can be dragged, too. */
export function Tabs<Key extends string>({
  tabs,
  selectedKey,
  onChangeTab,
  onPressDisabledTab,
  style,
}: TabsProps<Key>) {
  const styles = useStyles()
  const {layout, onLayout} = useLayout()
  const tabWidth = layout.width / tabs.length

  // `findIndex` gives -1 for a key that isn't there, which would place the highlight one tab's
  // width to the left of the row.
  const selectedIndex = Math.max(
    tabs.findIndex(({key}) => key === selectedKey),
    0,
  )
  const [activeIndex, setActiveIndex] = useState(selectedIndex)
  // Runs when the owner's index changes, not after each report: an owner that keeps its key leaves
  // the mark on the tab that was chosen.
  useEffect(() => setActiveIndex(selectedIndex), [selectedIndex])

  const [isHeld, setIsHeld] = useState(false)
  // Settled where the finger comes down. A drag that begins on another tab doesn't carry the
  // highlight along, but its end still chooses the tab under the finger.
  const [isDraggingHighlight, setIsDraggingHighlight] = useState(false)

  const choose = (index: number) => {
    const tab = tabs[index]
    if (!tab || tab.disabled) {
      // A drag may have moved the mark to another tab on its way here, so it goes back to the
      // owner's selection and not to the last tab marked.
      setActiveIndex(selectedIndex)
      onPressDisabledTab?.()
      return
    }
    setActiveIndex(index)
    // The tab that is already selected is reported like the others. The callback is the one from
    // the render in which the choice was made.
    setTimeout(() => onChangeTab(tab.key), REPORT_DELAY)
  }

  // Clamped because a finger can leave the row during a drag: with three tabs of 100, x 250 gives
  // 2, -20 gives 0 and 340 gives 2.
  const getIndexAt = (x: number) => Math.min(Math.max(Math.floor(x / tabWidth), 0), tabs.length - 1)

  // The handlers set React state, so they have to run on the JS thread. `onBegin` comes as the
  // finger touches down, `onEnd` only after the pan was recognised, so a plain press is left to
  // the tab's own `onPress`.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(tabWidth > 0)
    // Moves up and down scroll the list around the tabs.
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onBegin(({x}) => setIsDraggingHighlight(getIndexAt(x) === activeIndex))
    .onUpdate(({x}) => {
      // Over a disabled tab the highlight waits on the last enabled one. The refusal itself comes
      // from `choose`, when the finger lifts.
      const index = getIndexAt(x)
      if (isDraggingHighlight && !tabs[index]?.disabled) setActiveIndex(index)
    })
    .onEnd(({x}) => choose(getIndexAt(x)))

  // The detector wraps the same row that is measured, so the finger's x and `tabWidth` share one
  // origin. The highlight stands before the tabs so that their titles are painted over it.
  return (
    <View style={[styles.container, style]}>
      <GestureDetector gesture={drag}>
        <Row alignItems="stretch" onLayout={onLayout} accessibilityRole="tablist">
          {tabWidth > 0 && (
            <Animated.View
              style={[
                styles.highlight,
                sliding,
                {width: tabWidth, transform: [{translateX: activeIndex * tabWidth}]},
              ]}
            >
              <Animated.View
                style={[
                  styles.selectedTabContainer,
                  shrinking,
                  {transform: [{scaleX: isHeld ? 0.985 : 1}, {scaleY: isHeld ? 0.95 : 1}]},
                ]}
              />
            </Animated.View>
          )}
          {tabs.map(({key, title, disabled}, index) => (
            <Tab
              key={key}
              title={title}
              disabled={disabled}
              isSelected={index === activeIndex}
              isHeld={isHeld && index === activeIndex}
              onHold={isTabHeld => setIsHeld(isTabHeld && index === activeIndex)}
              onPress={() => choose(index)}
            />
          ))}
        </Row>
      </GestureDetector>
    </View>
  )
}

interface TabProps {
  title: string
  disabled?: boolean
  isSelected: boolean
  isHeld: boolean
  onHold: (isHeld: boolean) => void
  onPress: () => void
}

function Tab({title, disabled, isSelected, isHeld, onHold, onPress}: TabProps) {
  const styles = useStyles()
  const {colors, isDark} = useTheme()
  // In the dark theme both states have the same colour, so a title doesn't change when its tab is
  // chosen.
  const unselectedColor = isDark ? colors.black : colors.white
  const selectedColor = isDark ? colors.black : colors.basedBlue

  return (
    <TouchableWithoutFeedback
      accessibilityRole="tab"
      accessibilityState={{selected: isSelected, disabled}}
      onActiveStateChange={onHold}
      onPress={onPress}
      style={styles.tab}
    >
      <Animated.Text
        // A word alone would be torn apart.
        numberOfLines={title.includes(' ') ? 2 : 1}
        adjustsFontSizeToFit
        style={[
          textStyles.body,
          styles.title,
          disabled && styles.disabled,
          recolouring,
          {
            color: isSelected ? selectedColor : unselectedColor,
            transform: [{scale: isHeld ? 0.97 : 1}],
          },
        ]}
      >
        {title}
      </Animated.Text>
    </TouchableWithoutFeedback>
  )
}

/**
 * A render sets only the new `translateX`; the transition moves the highlight there from wherever
 * it was.
 */
const sliding = {
  transitionProperty: 'transform',
  transitionDuration: '350ms',
  transitionTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
} as const

const shrinking = {
  transitionProperty: 'transform',
  transitionDuration: '350ms',
  // Goes a little too far and comes back.
  transitionTimingFunction: cubicBezier(0.34, 1.56, 0.64, 1),
} as const

/**
 * Durations pair with properties by position: the colour takes 450 ms, the scale 350 ms.
 */
const recolouring: CSSTransitionProperties<TextStyle> = {
  transitionProperty: ['color', 'transform'],
  transitionDuration: ['450ms', '350ms'],
  transitionTimingFunction: cubicBezier(0.16, 1, 0.3, 1),
}

/**
 * The light theme is recognised by the identity of its colours object. The highlight's radius is
 * smaller than the container's by the padding between them, which keeps the two curves parallel.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  container: {
    width: '100%',
    borderRadius: borderRadius.card,
    backgroundColor: colors.basedBlue,
    ...brandStyles.tabs?.container,
  },
  highlight: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    padding: SELECTED_TAB_PADDING,
  },
  selectedTabContainer: {
    flex: 1,
    borderRadius: borderRadius.card - SELECTED_TAB_PADDING,
    backgroundColor: colors === colorsLightTheme ? colors.white : colors.extraLightGrey,
    ...brandStyles.tabs?.selectedTabContainer,
  },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: rem(40),
    // A text's own padding would count as space for its letters.
    paddingHorizontal: rem(8),
    paddingVertical: rem(4),
  },
  title: {
    textAlign: 'center',
    ...brandStyles.tabs?.title,
  },
  disabled: {opacity: 0.6},
}))
