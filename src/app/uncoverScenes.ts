import {closeModal} from '@/components'
import {closeWindows} from '@/primitives/openWindows'
import {
  applicationStore,
  selectChatsState,
  selectIsCallActive,
  setChatsState,
  setIsCallHidden,
} from '@/store'

const {dispatch, getState} = applicationStore

/**
 * Closes windows and sheets, and hides chat and call, which go on: the scene of a pressed message would
 * open unseen beneath them.
 */
export function uncoverScenes() {
  closeModal()
  closeWindows()
  if (selectChatsState(getState()).isVisible) {
    dispatch(setChatsState({isVisible: false, isMinimized: true}))
  }
  if (selectIsCallActive(getState())) dispatch(setIsCallHidden(true))
}
