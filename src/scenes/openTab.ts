import {StackActions} from '@react-navigation/native'
import {navigationService} from './navigationService'
import {openScene} from './openScene'
import type {SceneParams} from './params'
import {getFirstSceneOfTab, getTabOfScene} from './tabs'

/** Leaves the shown tab at its first scene and shows the tab of the given scene at its own. */
export function openTab(scene: keyof SceneParams) {
  const {navigatorRef, route} = navigationService
  if (route.index) navigatorRef.current?.dispatch(StackActions.popToTop())

  const tab = getTabOfScene(scene)
  if (tab) navigatorRef.current?.dispatch(openScene(tab, {screen: getFirstSceneOfTab(tab)}))
}
