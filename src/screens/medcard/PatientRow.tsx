/*
 * Draws a row with the patient's short name and photo, taken from the user info, and draws nothing
 * until that info is there.
 */
import {useUserInfo} from '@/api'
import {Avatar, InfoRow} from '@/components'
import {useTranslation} from '@/i18n'
import {toShortName} from '@/utils/text'

/** Whose card is looked at. */
export function PatientRow() {
  const {t} = useTranslation()
  const {userInfo} = useUserInfo()
  if (!userInfo) return null
  const {firstName, lastName, middleName, photoUrl} = userInfo
  return (
    <InfoRow
      label={t('Profile.patient')}
      text={toShortName(firstName, lastName, middleName)}
      icon={<Avatar url={photoUrl} isAuthTokenRequired />}
    />
  )
}
