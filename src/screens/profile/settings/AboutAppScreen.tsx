/*
 * Lists the facts that tell one build from another, and after eight taps on them also the server
 * settings and two buttons that raise test errors. The tap gesture wraps only the facts, and its
 * result is kept in one flag that mounts or removes the second block. Both blocks print their
 * values through the same small component, which also covers missing ones.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import {getApiLang, getDeviceAndAppInfo, useAppInfo} from '@/api'
import {GradientButton, ScreenContainer, TextButton} from '@/components'
import {buildBranch} from '@/config/buildBranch'
import {useTranslation} from '@/i18n'
import {device} from '@/platform/device'
import {openLink} from '@/platform/links'
import {getFcmToken} from '@/storage/deviceFlags'
import {devSettingsRegistry} from '@/store'
import {AppText, createStylesHook, rem} from '@/theme'

/** To be checked before a release: the provider asks for a link to its terms. */
const MAP_TERMS_ADDRESS = 'https://yandex.ru/legal/maps_api/'

/** Which build this is. Eight taps show more, for whoever looks for a fault. */
export function AboutAppScreen() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {appInfo} = useAppInfo()
  const {appVersion, appBuildNumber} = getDeviceAndAppInfo()
  const [isMoreShown, setIsMoreShown] = useState(false)
  // `runOnJS` is needed because the callback sets React state, which can't be done on the UI
  // thread. `onEnd` also gets a flag for whether the gesture succeeded, and nothing is toggled
  // without it. Another eight taps hide the block again.
  const tap = Gesture.Tap()
    .numberOfTaps(8)
    .runOnJS(true)
    .onEnd((_event, isSuccessful) => isSuccessful && setIsMoreShown(!isMoreShown))

  // Some facts depend on the build or the clinic. The branch needs a name, and the push token
  // needs a bundle id that ends in ".dev": "com.example.dev" shows it, "com.example" doesn't. The
  // map terms appear once the app info names that map provider.
  return (
    <ScreenContainer scrollable>
      <GestureDetector gesture={tap}>
        <View style={styles.facts}>
          <Fact label={t('AboutApp.appVersion')} value={appVersion} />
          <Fact label={t('AboutApp.appBuild')} value={appBuildNumber} />
          {!!buildBranch && <Fact label={t('AboutApp.branch')} value={buildBranch} />}
          {device.appBundle.endsWith('.dev') && <Fact label="Push token" value={getFcmToken()} />}
          {appInfo?.mapsType === 'yandex' && (
            <View>
              <AppText type="caption">{t('AboutApp.yandexMaps')}</AppText>
              <TextButton
                onPress={() => openLink(MAP_TERMS_ADDRESS).catch(() => {})}
                style={styles.link}
                textStyle={styles.linkText}
              >
                {t('AboutApp.yandexMapsLink')}
              </TextButton>
            </View>
          )}
        </View>
      </GestureDetector>
      {isMoreShown && <Diagnostics />}
    </ScreenContainer>
  )
}

/**
 * Mounted only while shown, so the selected server setting isn't looked up before the eight taps.
 * There may be no selected setting, and the code and the address then appear as dashes.
 */
function Diagnostics() {
  const {t} = useTranslation()
  const styles = useStyles()
  const selected = devSettingsRegistry.getSelectedDevSetting()
  return (
    <View style={styles.facts}>
      <Fact label={t('AboutApp.appCode')} value={selected?.appCode.code} />
      <Fact label={t('AboutApp.bundleId')} value={device.appBundle} />
      <Fact label={t('AboutApp.apiUrl')} value={selected?.apiPath} />
      <Fact label={t('AboutApp.apiLangCode')} value={getApiLang()} />
      {[1, 2].map(number => (
        <GradientButton key={number} onPress={() => throwUncaught(`Test Error ${number}`)}>
          {`Test error ${number}`}
        </GradientButton>
      ))}
    </View>
  )
}

/** In a timer, so that nothing catches it and it gets into the crash reports like a real fault. */
const throwUncaught = (message: string) =>
  setTimeout(() => {
    throw new Error(message)
  })

/**
 * Undefined, null and an empty string all come out as a dash, so callers can pass on what they
 * have. The value is selectable so that it can be copied into a message.
 */
function Fact({label, value}: {label: string; value?: string | null}) {
  return (
    <View>
      <AppText type="caption">{label}</AppText>
      <AppText selectable>{value || '-'}</AppText>
    </View>
  )
}

/**
 * The link has no padding at the sides and starts at the left, which lines it up with the caption
 * above it. The vertical padding stays, to give the finger more room.
 */
const useStyles = createStylesHook(() => ({
  facts: {gap: rem(16), paddingBottom: rem(16)},
  link: {alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: 0, paddingVertical: rem(4)},
  linkText: {textAlign: 'left'},
}))
