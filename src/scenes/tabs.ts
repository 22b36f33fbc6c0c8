import type {SceneParams} from './params'

/** Each tab is a stack. Its first scene leads the list of the scenes that stand in this tab alone. */
const SCENES_OF_TABS = {
  HomeStack: ['Home', 'FastDecision', 'ReportError'],
  TelemedStack: ['Telemed', 'TelemedNotAvailable'],
  MedCardStack: ['MedCard'],
  ProfileStack: [
    'ProfileHome',
    'Settings',
    'PinAndTouchId',
    'ProfileReferral',
    'AboutApp',
    'SignedInDevices',
    'NotificationSettings',
    'ThemeSettings',
    'Faq',
  ],
} as const satisfies Partial<Record<keyof SceneParams, readonly (keyof SceneParams)[]>>

export type TabKey = keyof typeof SCENES_OF_TABS
export type SceneOfTab<Tab extends TabKey> = (typeof SCENES_OF_TABS)[Tab][number]

export const TAB_KEYS = Object.keys(SCENES_OF_TABS) as TabKey[]

export const getFirstSceneOfTab = (tab: TabKey) => SCENES_OF_TABS[tab][0]

/** None for the scenes that every tab has. */
export const getTabOfScene = (scene: string) =>
  TAB_KEYS.find(tab => tab === scene || (SCENES_OF_TABS[tab] as readonly string[]).includes(scene))
