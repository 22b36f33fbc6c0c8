import {type PropsWithChildren, useLayoutEffect, useRef, useState} from 'react'
import {type GestureResponderEvent, StyleSheet, View} from 'react-native'
import {selectCurrentScreen, useAppSelector} from '@/store'
import {rem} from '@/theme'

/** Shorter than for a window: who knows the way presses on soon, and Back after Back. */
const DOUBLE_TAP = 350
/** How far from the first press the second one may fall. */
const REACH = rem(60)

/**
 * Takes the second press of a double tap when the first has opened a scene. It would hit whatever the
 * new scene has in that place, and Back would leave two scenes. The rest of the scene works at once.
 */
export function SceneShield({children}: PropsWithChildren) {
  const scene = useAppSelector(selectCurrentScreen)
  const lastPress = useRef({left: 0, top: 0})
  const [place, setPlace] = useState<typeof lastPress.current>()

  useLayoutEffect(() => {
    if (!scene) return
    setPlace(lastPress.current)
    const timer = setTimeout(() => setPlace(undefined), DOUBLE_TAP)
    return () => clearTimeout(timer)
  }, [scene])

  const notePress = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
    lastPress.current = {left: pageX - REACH, top: pageY - REACH}
    return false
  }

  return (
    <View onStartShouldSetResponderCapture={notePress} style={styles.scenes}>
      {children}
      {place && <View aria-hidden style={[styles.shield, place]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  scenes: {flex: 1},
  shield: {
    position: 'absolute',
    width: 2 * REACH,
    height: 2 * REACH,
    // Touches fall through what has no colour at all.
    backgroundColor: 'rgba(0, 0, 0, 0.01)',
  },
})
