import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {BaseButton} from '@/platform/baseButtons'
import type {ButtonProps} from '@/platform/baseButtons.types'

/** Fades while a finger holds it. */
export function ChatTouchable({style, ...buttonProps}: ButtonProps) {
  const [isHeld, setIsHeld] = useState(false)
  return (
    <BaseButton
      {...buttonProps}
      rippleColor="transparent"
      onActiveStateChange={setIsHeld}
      style={[style, isHeld && styles.held]}
    />
  )
}

const styles = StyleSheet.create({held: {opacity: 0.6}})
