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
 * Makes way for a scene that a pressed message asks for: it would open unseen beneath whatever lies
 * over the scenes. Chat and call go on.
 */
export function uncoverScenes() {
  closeModal()
  closeWindows()
  if (selectChatsState(getState()).isVisible) {
    dispatch(setChatsState({isVisible: false, isMinimized: true}))
  }
  if (selectIsCallActive(getState())) dispatch(setIsCallHidden(true))
}
