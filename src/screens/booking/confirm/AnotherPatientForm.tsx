import dayjs from 'dayjs'
import type {Control} from 'react-hook-form'
import {View} from 'react-native'
import {ControlledTextInput, DateInputWrapper, formStyles} from '@/components'
import {useFioValidator} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText} from '@/theme'
import type {VisitRemarksForm} from './visitComment'

interface AnotherPatientFormProps {
  control: Control<VisitRemarksForm>
  /** the doctor's */
  ageGroup: string
}

/** On the 18th birthday a patient is no longer a child. */
function getAgeGroupLimits(ageGroup: string) {
  const today = dayjs().startOf('day')
  const eighteenYearsAgo = today.subtract(18, 'year')
  if (ageGroup === 'Adult') return {maximumDate: eighteenYearsAgo}
  if (ageGroup !== 'Child') return {maximumDate: today}
  return {minimumDate: eighteenYearsAgo.add(1, 'day'), maximumDate: today}
}

/** Who is to be treated when somebody else books. */
export function AnotherPatientForm({control, ageGroup}: AnotherPatientFormProps) {
  const {t} = useTranslation()
  const {fioValidator} = useFioValidator()
  const nameProps = {control, style: formStyles.input, rules: {validate: fioValidator}}

  return (
    <View>
      <AppText type="h4">Заполните данные пациента</AppText>
      <ControlledTextInput {...nameProps} name="lastName" label={t('form.lastName')} isRequired />
      <ControlledTextInput {...nameProps} name="firstName" label={t('form.firstName')} isRequired />
      <ControlledTextInput {...nameProps} name="middleName" label={t('form.middleName')} />
      <DateInputWrapper
        control={control}
        name="birthDate"
        label={t('form.birthDate')}
        isRequired
        style={formStyles.input}
        {...getAgeGroupLimits(ageGroup)}
      />
    </View>
  )
}
