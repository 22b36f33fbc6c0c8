import {type KeyboardEvent, type MouseEvent, useEffect, useRef, useState} from 'react'
import {type PointerEvent, StyleSheet, View, type ViewStyle} from 'react-native'
import type {ButtonProps} from './baseButtons.types'
import {useSecondTap} from './secondTap'

/*
 * The gesture system's buttons know neither keyboard nor screen reader in a browser, and press
 * nothing but the role "button". The browser's own click knows them all, and it leaves out touches
 * that turned into scrolling.
 */

/** A mouse that moves this far drags something; the click at its end is no press. */
const DRAG_DISTANCE = 15

interface Press {
  startX: number
  startY: number
  isTouch: boolean
  isHeld: boolean
  isCancelled: boolean
  longPressTimer?: ReturnType<typeof setTimeout>
}

export function BaseButton({
  children,
  style,
  enabled = true,
  onPress,
  onLongPress,
  delayLongPress = 600,
  onActiveStateChange,
  hitSlop,
  rippleColor: _rippleColor,
  accessible = true,
  accessibilityRole = 'button',
  accessibilityState,
  ...viewProps
}: ButtonProps) {
  const press = useRef<Press>(undefined)
  const {isSecondTap, noteTouch} = useSecondTap()

  const release = () => {
    if (!press.current?.isHeld) return
    press.current.isHeld = false
    clearTimeout(press.current.longPressTimer)
    onActiveStateChange?.(false)
  }

  const cancel = () => {
    if (press.current?.isHeld) press.current.isCancelled = true
    release()
  }

  useEffect(() => () => clearTimeout(press.current?.longPressTimer), [])

  const handlers = {
    onPointerDown: (event: PointerEvent) => {
      // A button within a button takes the press alone.
      event.stopPropagation()
      const {button, clientX, clientY, pointerType} = event.nativeEvent
      if (button !== 0) return
      noteTouch(clientX, clientY)
      const isTouch = pointerType === 'touch'
      press.current = {startX: clientX, startY: clientY, isTouch, isHeld: true, isCancelled: false}
      onActiveStateChange?.(true)
      if (!onLongPress) return
      press.current.longPressTimer = setTimeout(() => {
        cancel()
        onLongPress()
      }, delayLongPress)
    },
    onPointerMove: ({nativeEvent: {clientX, clientY}}: PointerEvent) => {
      const {startX = clientX, startY = clientY} = press.current ?? {}
      if (Math.hypot(clientX - startX, clientY - startY) > DRAG_DISTANCE) cancel()
    },
    onPointerLeave: cancel,
    onPointerCancel: cancel,
    onPointerUp: release,
    onClick: (event: MouseEvent) => {
      event.stopPropagation()
      // A click without a pointer comes from the keyboard or a screen reader.
      const isByPointer = event.detail > 0
      // A mouse's click says itself whether it is the second of a double click.
      const isSecondClick =
        isByPointer && isSecondTap() && (press.current?.isTouch || event.detail > 1)
      if (!(isByPointer && (press.current?.isCancelled || isSecondClick))) onPress?.()
    },
    // The keyboard's way to a long press, and that of a mouse. A finger's hold is timed above.
    onContextMenu: (event: MouseEvent) => {
      if (!onLongPress) return
      event.preventDefault()
      if ((event.nativeEvent as globalThis.PointerEvent).pointerType !== 'touch') onLongPress()
    },
    // The browser presses only its own buttons with these keys, not a tab or a switch.
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      const {target, currentTarget, key} = event
      if (target !== currentTarget || currentTarget.tagName === 'BUTTON') return
      if (key !== 'Enter' && key !== ' ') return
      event.preventDefault()
      currentTarget.click()
    },
  }

  return (
    <View
      {...viewProps}
      {...(enabled && handlers)}
      accessibilityRole={accessibilityRole}
      focusable={getFocusable(enabled && accessible, accessibilityRole)}
      aria-disabled={!enabled || accessibilityState?.disabled}
      {...getSelectedState(accessibilityRole, accessibilityState?.selected)}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      aria-busy={accessibilityState?.busy}
      style={[styles.button, enabled && styles.enabled, style]}
    >
      {hitSlop !== undefined && <View style={[styles.fill, getReach(hitSlop)]} />}
      {children}
    </View>
  )
}

/** Of what can be chosen, a browser knows only tabs, options and the like as "selected". */
const getSelectedState = (role: ButtonProps['accessibilityRole'], isSelected?: boolean) =>
  role === 'button' ? {'aria-pressed': isSelected} : {'aria-selected': isSelected}

/** "false" still lets a window give it the focus; what is no control must not even take that. */
const getFocusable = (isReachable: boolean, role: ButtonProps['accessibilityRole']) =>
  isReachable || (role === 'none' ? undefined : false)

/** A browser's styles have transitions anyway, and its links take their presses themselves. */
export {BaseButton as ButtonAroundLinks, BaseButton as FadingButton}

function getReach(hitSlop: NonNullable<ButtonProps['hitSlop']>): ViewStyle {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number'
    ? {top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop}
    : hitSlop
  return {top: -top, right: -right, bottom: -bottom, left: -left}
}

/** Darkens while held, where the phone shows a ripple. */
export function RectButton({children, onActiveStateChange, ...buttonProps}: ButtonProps) {
  const [isActive, setIsActive] = useState(false)
  return (
    <BaseButton
      {...buttonProps}
      onActiveStateChange={isNowActive => {
        setIsActive(isNowActive)
        onActiveStateChange?.(isNowActive)
      }}
    >
      {isActive && <View style={[styles.fill, styles.shade]} />}
      {children}
    </BaseButton>
  )
}

export function BorderlessButton({style, onActiveStateChange, ...buttonProps}: ButtonProps) {
  const [isActive, setIsActive] = useState(false)
  return (
    <BaseButton
      {...buttonProps}
      style={[style, isActive && styles.faded]}
      onActiveStateChange={isNowActive => {
        setIsActive(isNowActive)
        onActiveStateChange?.(isNowActive)
      }}
    />
  )
}

const styles = StyleSheet.create({
  button: {userSelect: 'none'} as ViewStyle,
  enabled: {cursor: 'pointer'},
  fill: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  shade: {backgroundColor: 'black', opacity: 0.1, borderRadius: 'inherit' as unknown as number},
  faded: {opacity: 0.3},
})
