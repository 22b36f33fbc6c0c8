import '@/primitives/gestureRoot'
import {registerRootComponent} from 'expo'
import {setupNetworkManagers} from '@/api'
import {crashReports} from '@/platform/crashReports'
import {beOnlyPage} from '@/platform/onlyPage'
import {splash} from '@/platform/splash'
import {keepFocusOutOfHidden} from '@/primitives/focus'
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
  setupPushNotifications()

  registerRootComponent(StorageMigrationWrapper)
}
