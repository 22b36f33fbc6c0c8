import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {getShadow} from '@/primitives/shadow'
import {rem, useTheme} from '@/theme'
import {Loader} from '../signs/Loader'
import type {RefreshControlProps} from './RefreshControl.types'

/** How far the spinner comes down; a pull that brings it there refreshes. */
const FULL_PULL = 60
/** The spinner follows a finger at this part of its speed. */
const RESISTANCE = 0.5

/** Whether everything that scrolls under the finger stands at its top. */
function isAtTop(target: EventTarget | null, container: HTMLElement) {
  for (
    let view = target as HTMLElement | null;
    view && view !== container;
    view = view.parentElement
  )
    if (view.scrollTop > 0) return false
  return true
}

/** React Native's control is a plain view in a browser. This one can be pulled by a finger or a mouse. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const {colors} = useTheme()
  const container = useRef<View>(null)
  const [pull, setPull] = useState(0)

  const refresh = useEffectEvent(() => onRefresh?.())

  useEffect(() => {
    const view = container.current as unknown as HTMLElement | null
    if (!enabled || !view) return

    let startY: number | undefined
    let distance = 0

    const start = (target: EventTarget | null, y: number) => {
      startY = isAtTop(target, view) ? y : undefined
    }
    const move = (event: Event, y: number) => {
      if (startY === undefined) return
      distance = Math.min(Math.max((y - startY) * RESISTANCE, 0), FULL_PULL)
      // Else the browser would reload the page or mark text.
      if (distance > 0 && event.cancelable) event.preventDefault()
      setPull(distance)
    }
    const end = () => {
      if (distance === FULL_PULL) refresh()
      startY = undefined
      distance = 0
      setPull(0)
    }

    const listening = new AbortController()
    const {signal} = listening
    view.addEventListener('touchstart', event => start(event.target, getY(event)), {signal})
    view.addEventListener('touchmove', event => move(event, getY(event)), {signal, passive: false})
    view.addEventListener('touchend', end, {signal})
    view.addEventListener('touchcancel', end, {signal})
    view.addEventListener('mousedown', event => start(event.target, event.clientY), {signal})
    window.addEventListener('mousemove', event => move(event, event.clientY), {signal})
    window.addEventListener('mouseup', end, {signal})
    return () => listening.abort()
  }, [enabled])

  const spinnerPlace = refreshing ? FULL_PULL : pull
  return (
    <View ref={container} style={[style, pull > 0 && styles.pulled]}>
      {children}
      {spinnerPlace > 0 && (
        <View
          style={[
            styles.spinner,
            getShadow(3),
            {backgroundColor: colors.white, top: progressViewOffset + spinnerPlace - rem(40)},
          ]}
        >
          <Loader small isWithMargin={false} />
        </View>
      )}
    </View>
  )
}

const getY = (event: TouchEvent) => event.touches[0]?.clientY ?? 0

const styles = StyleSheet.create({
  pulled: {userSelect: 'none'} as object,
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    width: rem(36),
    height: rem(36),
    borderRadius: rem(18),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
