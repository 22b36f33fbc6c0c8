import {useEffect, useId} from 'react'
import {Keyboard} from 'react-native'
import {closeModal, isModalOpened, setCloseHandler, showModal, useIsModalOpened} from './modalStore'

/** A sheet of one's own: hand `modalId` to the `ModalSheet` that holds its content. */
export function useModal({onClose}: {onClose?: () => void} = {}) {
  const modalId = useId()

  useEffect(() => {
    if (onClose) return setCloseHandler(modalId, onClose)
  }, [modalId, onClose])

  return {
    modalId,
    isOpened: useIsModalOpened(modalId),
    showModal: () => {
      if (isModalOpened(modalId)) return
      Keyboard.dismiss()
      showModal(modalId)
    },
    closeModal: () => closeModal(modalId),
  }
}
