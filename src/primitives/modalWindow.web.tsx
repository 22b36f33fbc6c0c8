import {useEffect, useEffectEvent, useState} from 'react'
import {Modal, StyleSheet, View} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {onHardwareBack} from '@/platform/back'
import type {ModalWindowProps} from './modalWindow.types'
import {noFocusRing} from './noFocusRing'
import {useOpenWindow} from './openWindows'

/** The toolkit's window knows Escape alone, and closes several windows with one press of it. */
export function ModalWindow({isVisible, onBack, children, ...windowProps}: ModalWindowProps) {
  const handleBack = useEffectEvent(onBack)
  useOpenWindow(isVisible, onBack)
  const [wasVisible, setWasVisible] = useState(false)
  const [openings, setOpenings] = useState(0)
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible)
    if (isVisible) setOpenings(openings + 1)
  }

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
  if (!openings) return null

  return (
    <Modal {...windowProps} transparent animationType="fade" visible={isVisible}>
      {/* The toolkit focuses the first thing that it can, and that must not be an action. What is
          opened again while it fades begins anew, as on the phone. */}
      <View key={openings} tabIndex={-1} style={styles.window}>
        <SafeAreaProvider>{children}</SafeAreaProvider>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: {flex: 1, ...noFocusRing},
})
