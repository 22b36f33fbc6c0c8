import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {selectCurrentScreen, useAppSelector} from '@/store'

/** Shorter than for a window: who knows the way presses on soon, and Back after Back. */
const DOUBLE_TAP = 350

/**
 * Lies over a scene that has just come. The second press of a double tap would hit whatever stands
 * there, and Back would leave two scenes.
 */
export function SceneShield() {
  const scene = useAppSelector(selectCurrentScreen)
  const [settledScene, setSettledScene] = useState(scene)
  useEffect(() => {
    const timer = setTimeout(() => setSettledScene(scene), DOUBLE_TAP)
    return () => clearTimeout(timer)
  }, [scene])

  return scene !== settledScene && <View aria-hidden style={styles.shield} />
}

const styles = StyleSheet.create({
  // Touches fall through what has no colour at all.
  shield: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.01)'},
})
