import {Modal, StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import type {ModalWindowProps} from './modalWindow.types'

/** A window of its own above the whole app. */
export const ModalWindow = ({isVisible, onBack, children, ...windowProps}: ModalWindowProps) => (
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
    <GestureHandlerRootView style={styles.fill}>{children}</GestureHandlerRootView>
  </Modal>
)

const styles = StyleSheet.create({
  fill: {flex: 1},
})
