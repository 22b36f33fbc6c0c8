/*
 * Shows the tabs and decides which one opens first. Each focus stores the tab's name, and the next
 * mount reads it back. Back leads to the first tab, so HomeStack has to stay first in the list.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {useState} from 'react'
import {useUserInfo} from '@/api'
import type {TabKey} from '@/scenes'
import {useUpdateFcmToken} from '@/session'
import {DEFAULT_CHOSEN_OWNER_MMK_ID, useIsAuthorized} from '@/store'
import {getLastActiveTab, saveLastActiveTab} from './lastActiveTab'
import {guardScene} from './Stack'
import {TabBar} from './TabBar'
import {HomeStack, MedCardStack, ProfileStack, TelemedStack} from './TabStacks'

const Tabs = createBottomTabNavigator<Record<TabKey, undefined>>()

const saveFocusedTab = ({route}: {route: {name: TabKey}}) => ({
  // Runs on every focus, however the tab was reached, not just on a press in the bar.
  focus: () => saveLastActiveTab(route.name),
})

export function MainTabs() {
  const {isTelemedAvailable} = useUserInfo(DEFAULT_CHOSEN_OWNER_MMK_ID)
  const isAuthorized = useIsAuthorized()
  // Computed once, at the first render. A later sign-in or change of availability doesn't move the
  // user to another tab.
  const [initialTab] = useState(() => {
    // The other tabs are for patients.
    if (!isAuthorized) return 'HomeStack'
    const tab = getLastActiveTab()
    // Without telemed that tab isn't registered below, so it can't be the initial one.
    return tab === 'TelemedStack' && !isTelemedAvailable ? 'HomeStack' : tab
  })
  useUpdateFcmToken()

  return (
    <Tabs.Navigator
      initialRouteName={initialTab}
      backBehavior="firstRoute"
      screenOptions={{headerShown: false}}
      screenLayout={guardScene}
      screenListeners={saveFocusedTab}
      tabBar={props => <TabBar {...props} />}
    >
      <Tabs.Screen name="HomeStack" component={HomeStack} />
      {isTelemedAvailable && <Tabs.Screen name="TelemedStack" component={TelemedStack} />}
      <Tabs.Screen name="MedCardStack" component={MedCardStack} />
      <Tabs.Screen name="ProfileStack" component={ProfileStack} />
    </Tabs.Navigator>
  )
}
