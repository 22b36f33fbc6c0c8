/*
 * Blocks the app with a request to update and a button that opens the store. The address of the
 * store decides both where the button leads and which logo is drawn. The explanation comes from
 * the server's configuration, and a translated text replaces it if it is empty.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {useAppInfo} from '@/api'
import {FlatButton, Image} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {openLink} from '@/platform/links'
import {getShadow} from '@/primitives/shadow'
import {AppText, rem, TavIcon, useCommonStyles, useTheme} from '@/theme'
import {showAlert} from '@/utils/showAlert'

const appGalleryLogo = require('@/assets/img/appGallery.png')
const googlePlayLogo = require('@/assets/img/googlePlay.png')
const ruStoreLogo = require('@/assets/img/ruStore.png')

/** The store's logo, and where the badge over its lower right corner lies. */
const STORES = {
  googlePlay: {logo: googlePlayLogo, color: '#138A5F', badge: {right: 0, bottom: rem(-7)}},
  appGallery: {logo: appGalleryLogo, color: '#F85A5A', badge: {right: rem(-15), bottom: rem(-15)}},
  ruStore: {logo: ruStoreLogo, color: '#0077FF', badge: {right: rem(-15), bottom: rem(-15)}},
}

/**
 * Looks for the store's host anywhere in the address. Whatever matches neither of the two gets the
 * Google Play look, so a further store needs its own check before the last line.
 */
function getStore(address: string) {
  if (address.includes('appgallery.huawei.com/')) return STORES.appGallery
  if (address.includes('rustore.ru/')) return STORES.ruStore
  return STORES.googlePlay
}

/** The installed build is too old for the server: only the store leads on. */
export function UpdateAppBanner({appStoreUrl}: {appStoreUrl?: string}) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const {content} = useCommonStyles()
  const {top} = useSafeAreaInsets()
  // Has to stay below the hooks, which React needs to be called in the same order at each render.
  // An empty address counts as missing, too.
  if (!appStoreUrl || !appInfo) return null

  // If the link can't be opened, the patient gets an alert and stays on this screen, where the
  // button can be pressed again.
  const openStore = () =>
    openLink(appStoreUrl).catch(() =>
      showAlert(t('errors.error'), t('UpdateAppBanner.openAppStoreError')),
    )

  return (
    <ScrollView
      style={content}
      contentContainerStyle={[styles.content, {paddingTop: top + rem(48)}]}
    >
      <AppText type="h2" align="center">
        {t('UpdateAppBanner.title')}
      </AppText>
      <StoreLogo address={appStoreUrl} />
      <AppText type="bodySecondary" align="center">
        {appInfo.appVersionText || t('UpdateAppBanner.text')}
      </AppText>
      <View style={styles.space} />
      <FlatButton onPress={openStore}>{t('UpdateAppBanner.button')}</FlatButton>
    </ScrollView>
  )
}

/**
 * The store's badge offsets come after the shared badge style. Negative ones push it past the
 * logo's edge: -15 lets 15 of its 48 hang out to the right and below.
 */
function StoreLogo({address}: {address: string}) {
  const {colors} = useTheme()
  const {logo, color, badge} = getStore(address)

  return (
    <View style={[styles.logo, getShadow(2)]}>
      <Image source={logo} contentFit="contain" style={styles.fill} />
      <View style={[styles.badge, badge, getShadow(2), {backgroundColor: colors.white}]}>
        <TavIcon name="appStoreDownload" size={rem(24)} color={color} style={styles.badgeIcon} />
      </View>
    </View>
  )
}

/**
 * The spacer takes up the free height and so pushes the button to the bottom of a tall screen.
 * With long texts it keeps its 48, and the page scrolls.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1, padding: rem(16)},
  logo: {
    alignSelf: 'center',
    width: rem(105),
    height: rem(105),
    marginTop: rem(48),
    marginBottom: rem(23),
    borderRadius: rem(24),
  },
  fill: {width: '100%', height: '100%'},
  badge: {
    position: 'absolute',
    width: rem(48),
    height: rem(48),
    borderRadius: rem(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeIcon: {marginBottom: rem(3)},
  space: {flexGrow: 1, height: rem(48)},
})
