import {type ReactNode, useEffect} from 'react'
import {View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useLayout} from '@/hooks/useLayout'
import {COVERED} from '@/primitives/covered'
import {createStylesHook} from '@/theme'

interface SwipePagerProps {
  /** The page in the middle, by its number. */
  page: number
  /** The pager's own width in the layout unless given. */
  width?: number
  canGoBack: boolean
  canGoForward: boolean
  /** A finger has moved the next page into the middle: forwards (1) or back (-1). */
  onSwipe: (direction: 1 | -1) => void
  renderPage: (page: number) => ReactNode
}

const TURN = {duration: 250}
/** Beyond the first and the last page, the pages follow the finger by this part of its way. */
const RESISTANCE = 0.2
const FLING = 500

/** A page with its neighbours left and right of it, all in places of their own on one long strip. */
export function SwipePager({
  page,
  width: givenWidth,
  canGoBack,
  canGoForward,
  onSwipe,
  renderPage,
}: SwipePagerProps) {
  const styles = useStyles()
  const {layout, onLayout} = useLayout()
  const width = givenWidth ?? layout.width
  const position = useSharedValue(page)

  useEffect(() => {
    const isNear = Math.abs(page - position.get()) <= 1
    position.set(isNear ? withTiming(page, TURN) : page)
  }, [page])

  const canTurn = (distance: number) => {
    'worklet'
    return distance < 0 ? canGoForward : canGoBack
  }

  const swipe = Gesture.Pan()
    .enabled(width > 0)
    // Moves up and down scroll the list around the calendar.
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onUpdate(({translationX}) => {
      const distance = canTurn(translationX) ? translationX : translationX * RESISTANCE
      position.set(page - distance / width)
    })
    .onEnd(({translationX, velocityX}) => {
      const isTurned = Math.abs(translationX) > width / 3 || Math.abs(velocityX) > FLING
      if (isTurned && canTurn(translationX)) scheduleOnRN(onSwipe, translationX < 0 ? 1 : -1)
      else position.set(withTiming(page, TURN))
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
              key={page + side}
              {...(side !== 0 && COVERED)}
              style={[
                side !== 0 && styles.neighbour,
                {width: width || '100%', left: (page + side) * width},
              ]}
            >
              {renderPage(page + side)}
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
