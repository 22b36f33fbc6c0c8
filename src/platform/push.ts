import {getDevicePushTokenAsync, unregisterForNotificationsAsync} from 'expo-notifications'
import type {Push} from './push.types'

export const push: Push = {
  getToken: async () => (await getDevicePushTokenAsync()).data,
  deleteToken: unregisterForNotificationsAsync,
}
