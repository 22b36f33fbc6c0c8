import {useEffect, useEffectEvent, useState} from 'react'
import {Modal, StyleSheet, View} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {onHardwareBack} from '@/platform/back'
import type {ModalWindowProps} from './modalWindow.types'
import {noFocusRing} from './noFocusRing'
import {useOpenWindow} from './openWindows'

/** React Native's window ignores Back in a browser, and one press of Escape closes several windows. */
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

  // React Native would add elements to the page for each window of the app, opened or not.
  if (!openings) return null

  return (
    <Modal {...windowProps} transparent animationType="fade" visible={isVisible}>
      {/* React Native focuses the first element that it can, and that must not be a button. A window that is
          opened again while it fades out gets a new state, as on the phone. */}
      <View key={openings} tabIndex={-1} style={styles.window}>
        <SafeAreaProvider>{children}</SafeAreaProvider>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: {flex: 1, ...noFocusRing},
})
