import {
  type NavigationAction,
  type RouteProp,
  StackActions,
  useNavigation as useOriginalNavigation,
  useRoute as useOriginalRoute,
} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {openScene} from './openScene'
import type {SceneParams} from './params'

export type SceneNavigation = StackNavigationProp<SceneParams> & {
  /** Takes the screen's own scene out of its stack. */
  leave: () => void
  /** Takes out the scenes that led to it, too, all but the stack's first. */
  leaveFlow: () => void
}

const navigations = new WeakMap<SceneNavigation, SceneNavigation>()

/** True when the same scene is shown already: a quick second press comes before it covers the button. */
function isOnTop(navigation: SceneNavigation, scene: keyof SceneParams, params?: object) {
  const top = navigation.getState().routes.at(-1)
  return top?.name === scene && JSON.stringify(top.params) === JSON.stringify(params)
}

/**
 * The navigation object of the screen's own scene. `navigate` goes back to a scene that is already
 * in the stack; `push` adds one, unless that very scene is shown already. `replace`, `leave` and `leaveFlow`
 * take away the screen's own scene, also from under another one: Back is never to lead to a form that was
 * sent, and what the patient has opened over it stays.
 */
export function useNavigation(): SceneNavigation {
  const original = useOriginalNavigation<SceneNavigation>()

  // One object for each scene, since effects depend on it.
  const known = navigations.get(original)
  if (known) return known

  const navigate = (scene: keyof SceneParams, params?: object) =>
    original.dispatch(openScene(scene, params))
  const push = (scene: keyof SceneParams, params?: object) => {
    if (!isOnTop(original, scene, params)) original.dispatch(StackActions.push(scene, params))
  }
  // The library adds this scene as the action's source, but heeds it only together with a target.
  const changeOwnScene = (action: NavigationAction) =>
    original.dispatch({...action, target: original.getState().key})
  const replace = (scene: keyof SceneParams, params?: object) =>
    changeOwnScene(StackActions.replace(scene, params))
  const leave = () => changeOwnScene(StackActions.pop())
  const leaveFlow = () => changeOwnScene(StackActions.pop(Infinity))

  const navigation = {...original, navigate, push, replace, leave, leaveFlow} as SceneNavigation
  navigations.set(original, navigation)
  return navigation
}

/** The scene's route; its `params` are those of `SceneParams`. */
export const useRoute = <Scene extends keyof SceneParams>() =>
  useOriginalRoute<RouteProp<SceneParams, Scene>>()
