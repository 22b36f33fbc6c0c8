import {type Control, useController} from 'react-hook-form'
import {View} from 'react-native'
import {useAppInfo} from '@/api'
import {MenuItem, SwitchInput} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, createStylesHook, rem, theme} from '@/theme'
import {validateBirthdayAgainstAgeGroup} from '../admission/ageGroups'
import {AnotherPatientForm} from './AnotherPatientForm'
import type {VisitRemarksForm} from './visitComment'

interface RepresentativeFormProps {
  control: Control<VisitRemarksForm>
  /** the doctor's */
  ageGroup: string
  /** of the patient whose card is booked for; absent while unknown */
  birthDate?: string
}

/** Lets an adult book for somebody else. With a doctor who doesn't treat adults there is no other way. */
export function RepresentativeForm({control, ageGroup, birthDate}: RepresentativeFormProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const mismatch = validateBirthdayAgainstAgeGroup(ageGroup, birthDate)
    ? undefined
    : t('ConfirmVisit.PatientDoesNotFitAgeGroup')
  const {
    field: {value: isAnotherPatient, onChange},
  } = useController({
    control,
    name: 'isAnotherPatient',
    rules: {validate: value => value || mismatch},
  })

  return (
    <View>
      <View style={styles.switch}>
        <MenuItem
          title={t('ConfirmVisit.representative')}
          accessibilityRole="switch"
          accessibilityState={{checked: isAnotherPatient}}
          arrow={false}
          divider={false}
          rightContent={<SwitchInput checked={isAnotherPatient} />}
          onPress={() => onChange(!isAnotherPatient)}
        />
      </View>
      {isAnotherPatient ? (
        <AnotherPatientForm control={control} ageGroup={ageGroup} />
      ) : (
        mismatch && (
          <View style={styles.mismatch}>
            <AppText type="caption" style={styles.mismatchText}>
              {mismatch}
            </AppText>
          </View>
        )
      )}
    </View>
  )
}

/** Only adults can book for others, and only with a doctor who treats children. */
export function useIsRepresentativeOffered(ageGroup: string, birthDate?: string) {
  const {appInfo, isPetClinic} = useAppInfo()
  return (
    !!appInfo?.isSettingChildRepresentativeEnabled &&
    !isPetClinic &&
    (ageGroup === 'Child' || ageGroup === 'Any') &&
    validateBirthdayAgainstAgeGroup('Adult', birthDate)
  )
}

const useStyles = createStylesHook(colors => ({
  // The row has the page's side space itself.
  switch: {marginHorizontal: -theme.screenHSpace},
  mismatch: {
    padding: rem(8),
    borderRadius: borderRadius.medium,
    backgroundColor: colors.redLight,
  },
  mismatchText: {color: colors.redBrick},
}))
