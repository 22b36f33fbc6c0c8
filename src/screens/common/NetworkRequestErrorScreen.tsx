import {PressShield} from '@/components'
import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {useCommonStyles} from '@/theme'
import {NetworkRequestError} from './NetworkRequestError'

/** The end of a flow whose request failed. */
export function NetworkRequestErrorScreen() {
  const {t} = useTranslation()
  const {fill} = useCommonStyles()
  const {error, customBtnText, customBtnAction} =
    useRoute<'NetworkRequestErrorScreen'>().params ?? {}

  return (
    // The failure is to be read before a second tap on the flow's last button leads away from it.
    <PressShield style={fill}>
      <NetworkRequestError
        // Callers pass on what a server answered, which need not be a text.
        error={typeof error === 'string' && error ? error : t('errors.networkError')}
        customBtnText={customBtnText}
        customBtnAction={customBtnAction}
      />
    </PressShield>
  )
}
