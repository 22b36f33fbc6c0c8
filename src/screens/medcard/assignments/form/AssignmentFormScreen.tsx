import {StyleSheet, View} from 'react-native'
import {InputField, PickerInput, ScreenContainer} from '@/components'
import {useForm} from '@/hooks'
import {useTranslation} from '@/i18n'
import {rem} from '@/theme'
import {capitalize} from '@/utils/text'
import {DatesInput} from './DatesInput'

const MEALS = ['before', 'during', 'after'] as const

/** A medicine of the patient's own. The clinic doesn't take such entries yet. */
export function AssignmentFormScreen() {
  const {t} = useTranslation()
  const {values, onChange} = useForm({
    medication: '',
    admissionForm: '',
    dosage: '',
    eating: undefined as (typeof MEALS)[number] | undefined,
    dates: [] as string[],
  })

  return (
    <ScreenContainer scrollable>
      <InputField
        label={t('AssignmentForm.medication')}
        value={values.medication}
        onChangeText={text => onChange('medication', capitalize(text))}
      />
      <View style={styles.row}>
        <View style={styles.field}>
          <InputField
            label={t('AssignmentForm.admissionForm')}
            value={values.admissionForm}
            onChangeText={text => onChange('admissionForm', capitalize(text))}
          />
        </View>
        <View style={styles.field}>
          <InputField
            label={t('AssignmentForm.dosage')}
            value={values.dosage}
            onChangeText={text => onChange('dosage', text)}
          />
        </View>
      </View>
      <PickerInput
        isWithResetButton
        label={t('AssignmentForm.eatingPicker.label')}
        items={MEALS.map(id => ({id, name: t(`AssignmentForm.eatingPicker.${id}`)}))}
        value={values.eating || undefined}
        onChange={meal => onChange('eating', meal ?? '')}
      />
      <DatesInput
        label={t('AssignmentForm.calendar')}
        dates={values.dates}
        onChange={change => onChange('dates', change)}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: rem(15), marginVertical: rem(6)},
  field: {flex: 1},
})
