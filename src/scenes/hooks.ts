import {
  type RouteProp,
  useNavigation as useToolkitNavigation,
  useRoute as useToolkitRoute,
} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {openScene} from './openScene'
import type {SceneParams} from './params'

export type SceneNavigation = StackNavigationProp<SceneParams>

const navigations = new WeakMap<SceneNavigation, SceneNavigation>()

/**
 * The navigation object of the screen's own scene. `navigate` goes back to a scene that is already
 * in the stack; `push` always adds one.
 */
export function useNavigation(): SceneNavigation {
  const original = useToolkitNavigation<SceneNavigation>()

  // One object for each scene, since effects depend on it.
  const known = navigations.get(original)
  if (known) return known

  const navigate = (scene: keyof SceneParams, params?: object) =>
    original.dispatch(openScene(scene, params))
  const navigation = {...original, navigate: navigate as SceneNavigation['navigate']}
  navigations.set(original, navigation)
  return navigation
}

/** The scene's route; its `params` are those of `SceneParams`. */
export const useRoute = <Scene extends keyof SceneParams>() =>
  useToolkitRoute<RouteProp<SceneParams, Scene>>()
