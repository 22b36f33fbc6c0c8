import {Modal, StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import type {ModalWindowProps} from './modalWindow.types'
import {useOpenWindow} from './openWindows'

/** A window of its own above the whole app. */
export function ModalWindow({isVisible, onBack, children, ...windowProps}: ModalWindowProps) {
  useOpenWindow(isVisible, onBack)
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      {...windowProps}
      transparent
      animationType="fade"
      visible={isVisible}
      onRequestClose={onBack}
    >
      {/* The app's gesture system ends at its own window. */}
      <GestureHandlerRootView style={styles.fill}>
        {/* The app keeps the phone's own buttons free; this window reaches beneath them. */}
        <SafeAreaProvider>{children}</SafeAreaProvider>
      </GestureHandlerRootView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
})
