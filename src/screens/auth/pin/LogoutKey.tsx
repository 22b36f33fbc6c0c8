import {useTranslation} from '@/i18n'
import {logOut, useAppDispatch} from '@/store'
import {TextKey} from './TextKey'

export function LogoutKey() {
  const {t} = useTranslation()
  const dispatch = useAppDispatch()
  return <TextKey onPress={() => dispatch(logOut())}>{t('common.logout')}</TextKey>
}
