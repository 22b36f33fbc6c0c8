import '@/primitives/gestureRoot'
import {registerRootComponent} from 'expo'
import {setupNetworkManagers} from '@/api'
import {crashReports} from '@/platform/crashReports'
import {beOnlyPage} from '@/platform/onlyPage'
import {splash} from '@/platform/splash'
import {keepFocusOutOfHidden} from '@/primitives/focus'
import {analytics} from '@/utils/analytics'
import {reportUncaughtErrors} from './errorHandler'
import {addListeners} from './listeners'
import {restartInNewTimeZone} from './newTimeZone'
import {lockAfterAbsence} from './pinRelock'
import {setupPushNotifications} from './push/setupPush'
import {StorageMigrationWrapper} from './StorageMigrationWrapper'

/**
 * Runs once for each process of the app. Android may close all screens, and open them anew in the same
 * process, hours later.
 */
export function start() {
  beOnlyPage()
  keepFocusOutOfHidden()
  splash.keep()
  reportUncaughtErrors()
  setupNetworkManagers()
  addListeners()
  crashReports.start()
  setupPushNotifications()
  lockAfterAbsence()
  restartInNewTimeZone()
  analytics.reportEvent({name: 'App Started'})

  registerRootComponent(StorageMigrationWrapper)
}
