import {CommonActions, type NavigationAction} from '@react-navigation/native'
import type {SceneParams} from './params'

type InnerScene = {screen?: string; params?: object}

const isInnerScene = (params: object): params is InnerScene =>
  'screen' in params && typeof params.screen === 'string'

/** A scene inside a tab opens over the tab's first scene, so that there is a way back. */
const overFirstScene = (params?: object): object | undefined =>
  params && isInnerScene(params)
    ? {initial: false, pop: true, ...params, params: overFirstScene(params.params)}
    : params

/** Goes back to the scene when it is already in the stack, else puts it on top. */
export const openScene = (scene: keyof SceneParams, params?: object): NavigationAction =>
  CommonActions.navigate(scene, overFirstScene(params), {pop: true})
