/*
 * Shows the captcha page that `type` calls for and passes its token to `onChange`. For
 * 'recaptchav3' the page is HTML built around the site key; otherwise an address is loaded
 * together with a script. Messages from both go through `receive`.
 */
import {StyleSheet, View} from 'react-native'
import type {CaptchaType} from '@/api'
import {Loader, WebPage} from '@/components'
import {useTranslation} from '@/i18n'
import {useCommonStyles} from '@/theme'
import {getRecaptchaV3Html, getSmartCaptchaAddress, nativeClientScript} from './captchaPages'

interface SmartCaptchaProps {
  type: CaptchaType
  siteKey: string
  onChange: (token: string) => void
}

/** What the page tells besides the token. */
const NOTICES = ['onChallengeVisible', 'onChallengeHidden']

/** The page of the captcha's provider. */
export function SmartCaptcha({type, siteKey, onChange}: SmartCaptchaProps) {
  const {t} = useTranslation()
  const {absoluteFill, content} = useCommonStyles()

  const receive = (message: string) => {
    // Token and notices arrive as plain text over the same channel. Whatever is neither empty nor
    // listed counts as the token, so a further notice has to be added to `NOTICES`.
    if (message && !NOTICES.includes(message)) onChange(message)
  }

  if (type === 'recaptchav3') {
    return (
      <View style={styles.page}>
        <WebPage
          title={t('captchaModal.title')}
          source={{html: getRecaptchaV3Html({siteKey})}}
          onMessage={receive}
        />
        {/* The captcha watches how the patient behaves, and shows nothing. */}
        <Loader fill style={[absoluteFill, content]} />
      </View>
    )
  }
  return (
    <WebPage
      title={t('captchaModal.title')}
      source={{address: getSmartCaptchaAddress(siteKey)}}
      script={nativeClientScript}
      onMessage={receive}
    />
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
})
