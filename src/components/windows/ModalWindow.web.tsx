import {useEffect, useEffectEvent} from 'react'
import {Modal, StyleSheet, View} from 'react-native'
import {onHardwareBack} from '@/platform/back'
import {noFocusRing} from '../buttons/noFocusRing'
import type {ModalWindowProps} from './ModalWindow.types'

/** The toolkit's window knows Escape alone, and closes several windows with one press of it. */
export function ModalWindow({isVisible, onBack, children, ...windowProps}: ModalWindowProps) {
  const handleBack = useEffectEvent(onBack)

  useEffect(() => {
    if (!isVisible) return
    return onHardwareBack(
      () => {
        handleBack()
        return true
      },
      {isOverlay: true},
    )
  }, [isVisible])

  return (
    <Modal {...windowProps} transparent animationType="fade" visible={isVisible}>
      {/* The toolkit focuses the first thing that it can, and that must not be an action. */}
      <View tabIndex={-1} style={styles.window}>
        {children}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: {flex: 1, ...noFocusRing},
})
