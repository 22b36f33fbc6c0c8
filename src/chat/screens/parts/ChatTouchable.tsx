/*
 * Wraps the base buttons and dims them to an opacity of 0.6 while held. The ripple colour and
 * onActiveStateChange come after the spread props, so a caller's own values for these two have no
 * effect.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {BaseButton, ButtonAroundLinks} from '@/primitives/baseButtons'
import type {ButtonProps} from '@/primitives/baseButtons.types'

/** Fades while a finger holds it. */
export function ChatTouchable({
  hasLinks = false,
  style,
  ...buttonProps
}: ButtonProps & {hasLinks?: boolean}) {
  const [isHeld, setIsHeld] = useState(false)
  const Button = hasLinks ? ButtonAroundLinks : BaseButton
  return (
    <Button
      {...buttonProps}
      rippleColor="transparent"
      onActiveStateChange={setIsHeld}
      style={[style, isHeld && styles.held]}
    />
  )
}

const styles = StyleSheet.create({held: {opacity: 0.6}})
