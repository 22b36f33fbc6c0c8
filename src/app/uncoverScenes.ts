import {closeModal} from '@/components'
import {
  applicationStore,
  selectChatsState,
  selectIsCallActive,
  setChatsState,
  setIsCallHidden,
  setStoryMedia,
} from '@/store'
import {inAppBrowser} from '@/utils/inAppBrowser'

const {dispatch, getState} = applicationStore

/**
 * Makes way for a scene that a pressed message asks for: it would open unseen beneath whatever lies
 * over the scenes. Chat and call go on.
 */
export function uncoverScenes() {
  closeModal()
  inAppBrowser.close()
  dispatch(setStoryMedia())
  if (selectChatsState(getState()).isVisible) {
    dispatch(setChatsState({isVisible: false, isMinimized: true}))
  }
  if (selectIsCallActive(getState())) dispatch(setIsCallHidden(true))
}
