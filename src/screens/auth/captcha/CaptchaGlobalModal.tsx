import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {type CaptchaRequest, captchaService} from '@/api'
import {isModalOpened, ModalSheet, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {SmartCaptcha} from './SmartCaptcha'

/** Shows the captcha that a request waits for. Closing it gives the request up. */
export function CaptchaGlobalModal() {
  const {t} = useTranslation()
  const {height} = useWindowDimensions()
  const [request, setRequest] = useState<CaptchaRequest>()
  const {modalId, isOpened, showModal, closeModal} = useModal({
    onClose: () => {
      // This comes a moment after the sheet has closed. The next request may have opened it again by then.
      if (!isModalOpened(modalId)) captchaService.cancel(request)
    },
  })

  const show = useEffectEvent((pending?: CaptchaRequest) => {
    setRequest(pending)
    if (pending) showModal()
    else closeModal()
  })
  useEffect(() => captchaService.subscribe(pending => show(pending)), [])

  return (
    <ModalSheet id={modalId}>
      <View style={[styles.content, {height: height / 2}]}>
        <AppText type="h2" align="center" accessibilityRole="header">
          {t('captchaModal.title')}
        </AppText>
        {request && isOpened && (
          <SmartCaptcha {...request} onChange={token => captchaService.submitToken(token)} />
        )}
      </View>
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  content: {gap: rem(16)},
})
