/*
 * Offers one speciality to filter by, in a form that keeps its own draft. Picking changes only the
 * draft, and the apply button hands it to onFilter. Reset skips the draft and calls onFilter with
 * nothing at once. Closing the form is up to the owner.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {DoctorSpecialization} from '@/api/schema'
import {FlatButton, PickerInput, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {rem, theme} from '@/theme'

interface SpecialityFilterProps {
  specialities: DoctorSpecialization[]
  /** The one that the list is filtered by. */
  speciality?: DoctorSpecialization
  /** Without a speciality all doctors show again. */
  onFilter: (speciality?: DoctorSpecialization) => void
}

/** The list changes only when the choice is applied. */
export function SpecialityFilter({specialities, speciality, onFilter}: SpecialityFilterProps) {
  const {t} = useTranslation()
  // The speciality in use is read only when the form mounts. A later change of the prop does not
  // reach the draft while the form stays mounted.
  const [chosen, setChosen] = useState(speciality)
  // The picker deals in ids, so the chosen id is looked up again to get the whole speciality; an
  // id that is not in the list gives undefined, which applies as no filter. Reset wraps its call
  // so that the press event is not passed on as a speciality.
  return (
    <View style={styles.form}>
      <TextButton onPress={() => onFilter()} style={styles.reset} textStyle={styles.resetText}>
        {t('DoctorsFilter.reset')}
      </TextButton>
      <PickerInput
        label={t('doctorSpecialization')}
        items={specialities.map(({id, name = ''}) => ({id, name}))}
        value={chosen?.id}
        onChange={chosenId => setChosen(specialities.find(({id}) => id === chosenId))}
        style={styles.picker}
      />
      <FlatButton isSecondary onPress={() => onFilter(chosen)} style={styles.apply}>
        {t('DoctorsFilter.search')}
      </FlatButton>
    </View>
  )
}

const styles = StyleSheet.create({
  form: {paddingHorizontal: theme.screenHSpace},
  reset: {alignSelf: 'flex-end', paddingHorizontal: 0, paddingVertical: rem(4)},
  resetText: {fontSize: rem(13), lineHeight: rem(16)},
  picker: {marginTop: rem(10)},
  apply: {marginTop: rem(70), marginBottom: rem(16)},
})
