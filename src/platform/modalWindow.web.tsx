import {useEffect, useEffectEvent, useState} from 'react'
import {Modal, StyleSheet, View} from 'react-native'
import {onHardwareBack} from './back'
import type {ModalWindowProps} from './modalWindow.types'
import {noFocusRing} from './noFocusRing'

/** The toolkit's window knows Escape alone, and closes several windows with one press of it. */
export function ModalWindow({isVisible, onBack, children, ...windowProps}: ModalWindowProps) {
  const handleBack = useEffectEvent(onBack)
  const [hasOpened, setHasOpened] = useState(isVisible)
  if (isVisible && !hasOpened) setHasOpened(true)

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

  // The toolkit would make room in the page for each window of the app, opened or not.
  if (!hasOpened) return null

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
