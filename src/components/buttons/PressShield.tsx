import {useLayoutEffect, useRef, useState} from 'react'
import {StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native'
import {DOUBLE_TAP} from '@/config/doubleTap'
import {getLastPress} from '@/primitives/lastPress'
import {rem} from '@/theme'

/** How far from the first tap the second one may fall. */
const REACH = rem(60)

const EVERYWHERE: ViewStyle = {left: 0, top: 0, width: '100%', height: '100%'}

interface PressShieldProps extends ViewProps {
  /** Another value is another content: the step of a form, the record that is shown. */
  of?: string | number
  /** How long it stands, in milliseconds. */
  time?: number
}

/**
 * Takes the second tap of a double one when the first has brought what is in here. It would land on
 * whatever stands there by then, and must not book, pay, cancel or delete anything. All around that
 * place, and soon there too, a press counts at once.
 */
export function PressShield({
  of = '',
  time = DOUBLE_TAP,
  children,
  ...viewProps
}: PressShieldProps) {
  const view = useRef<View>(null)
  const [place, setPlace] = useState<ViewStyle>()

  useLayoutEffect(() => {
    let isOver = false
    // A browser measures later, and a double click is quicker.
    setPlace(EVERYWHERE)
    const {x, y} = getLastPress()
    view.current?.measureInWindow((left, top) => {
      if (!isOver) setPlace({left: x - left - REACH, top: y - top - REACH})
    })
    const timer = setTimeout(() => {
      isOver = true
      setPlace(undefined)
    }, time)
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [of, time])

  return (
    <View {...viewProps} ref={view}>
      {children}
      {place && <View aria-hidden style={[styles.shield, place]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  shield: {
    position: 'absolute',
    width: 2 * REACH,
    height: 2 * REACH,
    // It lies above by its order, and so for a finger: an elevation would throw a shadow besides, which
    // no colour hides on Android 8. Touches fall through what has no colour at all.
    backgroundColor: 'rgba(0, 0, 0, 0.01)',
  },
})
