import {onHardwareBack} from '@/platform/back'
import {navigationService} from '@/scenes'
import {applicationStore, selectIsCallShown, setIsCallHidden} from '@/store'

/** What the phone's Back button does where no screen, sheet or dialog has taken the press. */
export const listenToBackButton = () =>
  onHardwareBack(() => {
    const {navigatorRef, route} = navigationService
    // The first scene of the home tab, the PIN lock and the start screens: Back leaves the app.
    if (!navigatorRef.current?.canGoBack()) return false

    const isCallShown = selectIsCallShown(applicationStore.getState())

    // From the first scene of another tab it leads to the home tab.
    if (!route.index) navigatorRef.current.goBack()
    else if (isCallShown) applicationStore.dispatch(setIsCallHidden(true))
    else navigationService.goBack()
    return true
  })
