import dayjs from 'dayjs'
import {type ReactNode, useEffect, useState} from 'react'
import {View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {COVERED} from '@/components/windows/modalSheet/covered'
import {useLayout} from '@/hooks'
import {createStylesHook} from '@/theme'
import {addDays} from './days'

interface WeekPagerProps {
  /** The week in the middle. */
  monday: string
  /** What the pager takes in the layout without it. */
  width?: number
  canGoBack: boolean
  canGoForward: boolean
  /** A finger has moved the next week into the middle: forwards (1) or back (-1). */
  onSwipe: (direction: 1 | -1) => void
  renderWeek: (monday: string) => ReactNode
}

const TURN = {duration: 250}
/** At the first and the last week the finger drags against a spring. */
const RESISTANCE = 0.2
const FLING = 500

/** A week with its neighbours left and right of it, all in places of their own on one long strip. */
export function WeekPager({
  monday,
  width: givenWidth,
  canGoBack,
  canGoForward,
  onSwipe,
  renderWeek,
}: WeekPagerProps) {
  const styles = useStyles()
  const {layout, onLayout} = useLayout()
  const width = givenWidth ?? layout.width
  const [origin] = useState(monday)
  const place = dayjs(monday).diff(origin, 'week')
  const position = useSharedValue(place)

  useEffect(() => {
    const isNear = Math.abs(place - position.get()) <= 1
    position.set(isNear ? withTiming(place, TURN) : place)
  }, [place])

  const canTurn = (distance: number) => {
    'worklet'
    return distance < 0 ? canGoForward : canGoBack
  }

  const swipe = Gesture.Pan()
    .enabled(width > 0)
    // Up and down belongs to the list around the calendar.
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onUpdate(({translationX}) => {
      const distance = canTurn(translationX) ? translationX : translationX * RESISTANCE
      position.set(place - distance / width)
    })
    .onEnd(({translationX, velocityX}) => {
      const isTurned = Math.abs(translationX) > width / 3 || Math.abs(velocityX) > FLING
      if (isTurned && canTurn(translationX)) scheduleOnRN(onSwipe, translationX < 0 ? 1 : -1)
      else position.set(withTiming(place, TURN))
    })

  const stripStyle = useAnimatedStyle(() => ({
    transform: [{translateX: -position.get() * width}],
  }))

  return (
    <GestureDetector gesture={swipe}>
      <View onLayout={onLayout} style={[styles.window, {width: givenWidth}]}>
        <Animated.View style={stripStyle}>
          {/* The neighbours have no place yet while the width is unknown. */}
          {(width > 0 ? [-1, 0, 1] : [0]).map(side => (
            <View
              key={place + side}
              {...(side !== 0 && COVERED)}
              style={[
                side !== 0 && styles.neighbour,
                {width: width || '100%', left: (place + side) * width},
              ]}
            >
              {renderWeek(addDays(monday, side * 7))}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

const useStyles = createStylesHook(() => ({
  window: {overflow: 'hidden'},
  neighbour: {position: 'absolute', top: 0},
}))
