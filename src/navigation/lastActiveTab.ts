/*
 * Keeps the last focused tab in storage; a missing or unknown name reads as HomeStack.
 */
import {TAB_KEYS, type TabKey} from '@/scenes'
import {storage} from '@/storage/storage'

const LAST_ACTIVE_TAB_KEY = 'last_active_tab'

export const saveLastActiveTab = (tab: TabKey) => storage.set(LAST_ACTIVE_TAB_KEY, tab)

export const getLastActiveTab = (): TabKey =>
  TAB_KEYS.find(tab => tab === storage.getString(LAST_ACTIVE_TAB_KEY)) ?? 'HomeStack'
