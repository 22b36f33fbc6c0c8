/*
 * Shows a web page in a window over the app, under a bar with its address and a close button.
 * Whether it is open is kept outside React, in `inAppBrowser`: an address there opens the window,
 * and clearing it closes it. The close button and Back both go through that store.
 */
import {useSyncExternalStore} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from '@/hooks/useSafeAreaInsets'
import {AppText, createStylesHook, rem} from '@/theme'
import {inAppBrowser} from '@/utils/inAppBrowser'
import {CloseButton} from '../buttons/CloseButton'
import {WebPage} from '../pages/WebPage'
import {ModalWindow} from './ModalWindow'

/** A page of the web over the whole app. `openAddress` opens it. */
export function InAppBrowser() {
  // Subscribes to the store, so code outside any component can open the browser.
  const address = useSyncExternalStore(inAppBrowser.subscribe, inAppBrowser.getAddress)
  return (
    <ModalWindow isVisible={!!address} onBack={inAppBrowser.close}>
      <Page address={address} />
    </ModalWindow>
  )
}

/**
 * Gets no address while the window is closed. Then the web page is left out, so nothing is loaded.
 * The insets keep the bar and the page clear of the screen's edges.
 */
function Page({address}: {address: string | undefined}) {
  const {top, bottom} = useSafeAreaInsets()
  const styles = useStyles()

  return (
    <View style={[styles.window, {paddingBottom: bottom}]}>
      <View style={[styles.header, {paddingTop: top + rem(8)}]}>
        <AppText numberOfLines={1} style={styles.address}>
          {address}
        </AppText>
        <CloseButton size={rem(16)} isOnDark onPress={inAppBrowser.close} />
      </View>
      {!!address && <WebPage source={{address}} title={address} />}
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  window: {flex: 1, backgroundColor: colors.white},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(16),
    paddingHorizontal: rem(16),
    paddingBottom: rem(8),
    backgroundColor: colors.grey,
  },
  address: {flex: 1, color: colors.staticWhite},
}))
