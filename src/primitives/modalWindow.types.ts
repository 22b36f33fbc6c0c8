import type {ModalProps} from 'react-native'

export interface ModalWindowProps
  extends Omit<ModalProps, 'visible' | 'transparent' | 'animationType' | 'onRequestClose'> {
  isVisible: boolean
  /** The phone's Back button was pressed. */
  onBack: () => void
}
