import '@/platform/gestureRoot'
import {registerRootComponent} from 'expo'
import {setupNetworkManagers} from '@/api'
import {crashReports} from '@/platform/crashReports'
import {keepFocusOutOfHidden} from '@/platform/focus'
import {enableFreeze} from '@/platform/navigators'
import {beOnlyPage} from '@/platform/onlyPage'
import {splash} from '@/platform/splash'
import {reportUncaughtErrors} from './errorHandler'
import {addListeners} from './listeners'
import {setupPushNotifications} from './push/setupPush'
import {StorageMigrationWrapper} from './StorageMigrationWrapper'

export function start() {
  beOnlyPage()
  keepFocusOutOfHidden()
  splash.keep()
  reportUncaughtErrors()
  setupNetworkManagers()
  addListeners()
  crashReports.start()
  enableFreeze()
  setupPushNotifications()

  registerRootComponent(StorageMigrationWrapper)
}
