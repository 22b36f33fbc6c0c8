import {useEffect, useEffectEvent} from 'react'
import {Modal} from 'react-native'
import {onHardwareBack} from '@/platform/back'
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
      {children}
    </Modal>
  )
}
