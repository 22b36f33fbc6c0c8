import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {NetworkRequestError} from './NetworkRequestError'

/** The end of a flow whose request failed. */
export function NetworkRequestErrorScreen() {
  const {t} = useTranslation()
  const {error, customBtnText, customBtnAction} =
    useRoute<'NetworkRequestErrorScreen'>().params ?? {}

  return (
    <NetworkRequestError
      // Callers pass on what a server answered, which need not be a text.
      error={typeof error === 'string' && error ? error : t('errors.networkError')}
      customBtnText={customBtnText}
      customBtnAction={customBtnAction}
    />
  )
}
