import {navigationService, type SceneArguments, type TelemedParams} from '@/scenes'
import {
  applicationStore,
  openChat,
  selectCanRedirect,
  selectNavRedirectRouteAndParams,
  setNavRedirectRouteAndParams,
} from '@/store'

const {dispatch, getState} = applicationStore

/** Opens the scene that was asked for before sign-in and PIN allowed it. */
function tryNavigateToPendingScene() {
  const pending = selectNavRedirectRouteAndParams(getState())
  if (!pending || !selectCanRedirect(getState())) return
  const [scene, params] = pending
  // The navigator gets parameters of its own: those in the store mustn't change.
  const copy = params && JSON.parse(JSON.stringify(params))
  const isOpen = navigationService.isAvailable()
  if (scene === 'TelemedStack' && isOpen && !navigationService.hasTab(scene)) {
    // A chat opens over any tab.
    const {openChatId} = (copy?.params ?? {}) as TelemedParams
    dispatch(openChat({doctor: openChatId}))
  } else navigationService.navigate(...([scene, copy] as SceneArguments))
  dispatch(setNavRedirectRouteAndParams())
}

export const useTryNavigateToPendingScene = () => tryNavigateToPendingScene
