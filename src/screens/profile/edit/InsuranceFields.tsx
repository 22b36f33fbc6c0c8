/*
 * Shows the insurer, policy number and end day as three rows and hands an edit up as a partial
 * form, holding no state itself. The warning about an expired policy doesn't block saving, as
 * isProfileFormValid looks at names alone.
 */
import dayjs from 'dayjs'
import {DTO_DATE_FORMAT} from '@/api'
import {useTranslation} from '@/i18n'
import {DayRow} from './DayRow'
import {ProfileFieldRow} from './ProfileFieldRow'
import type {ProfileForm} from './profileForm'

interface InsuranceFieldsProps {
  form: ProfileForm
  onChange: (changes: Partial<ProfileForm>) => void
  isEditable: boolean
}

export function InsuranceFields({form, onChange, isEditable}: InsuranceFieldsProps) {
  const {t} = useTranslation()
  // DayRow passes a placeholder as the value of an empty day, and the row would validate that like
  // a real one, so an empty day is ruled out first.
  const isExpired =
    !!form.dmsEndDate && dayjs(form.dmsEndDate, DTO_DATE_FORMAT).startOf('day').isBefore(dayjs())
  return (
    <>
      <ProfileFieldRow
        title={t('EditProfile.insuranceDms.company')}
        value={form.dmsName}
        onChangeText={dmsName => onChange({dmsName})}
        maxLength={250}
        enabled={isEditable}
      />
      <ProfileFieldRow
        title={t('EditProfile.insuranceDms.policy')}
        value={form.dmsNumber}
        onChangeText={dmsNumber => onChange({dmsNumber})}
        maxLength={50}
        enabled={isEditable}
      />
      <DayRow
        title={t('EditProfile.insuranceDms.dateEnd')}
        day={form.dmsEndDate}
        onChange={dmsEndDate => onChange({dmsEndDate})}
        validationFunc={() => (isExpired ? t('EditProfile.insuranceDms.policyExpired') : undefined)}
        enabled={isEditable}
      />
    </>
  )
}
