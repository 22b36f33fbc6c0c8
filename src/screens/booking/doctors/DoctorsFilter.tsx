import {useState} from 'react'
import {View} from 'react-native'
import {useClinicFilials, useClinicSpecializationsInfinite, useUserInfo} from '@/api'
import {
  FlatButton,
  ModalSheet,
  PickerInput,
  Row,
  SwitchInput,
  Tabs,
  TextButton,
  TouchableOpacity,
  useModal,
} from '@/components'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {AppText, createStylesHook, rem, TavIcon, theme} from '@/theme'
import {type DoctorsFilterState, initialDoctorsFilterState} from './doctorsFilter'

/** All specialities that can be chosen, under one key for the sheet and the screen's title. */
export const useSpecialities = () =>
  useClinicSpecializationsInfinite({sortOrder: 'natural'}, {initialCount: 100}).data?.pages[0] ?? []

interface DoctorsFilterProps {
  filter: DoctorsFilterState
  onFilterChange: (filter: DoctorsFilterState) => void
}

/** The header's button and its sheet. The list changes only when the choice is applied. */
export function DoctorsFilter({filter, onFilterChange}: DoctorsFilterProps) {
  const {t} = useTranslation()
  const {modalId, showModal, closeModal} = useModal()
  const [draft, setDraft] = useState(filter)

  const open = () => {
    setDraft(filter)
    showModal()
  }
  const apply = (next: DoctorsFilterState) => {
    onFilterChange(next)
    closeModal()
  }

  return (
    <>
      <TouchableOpacity
        accessibilityLabel={t('DoctorsFilter.title')}
        onPress={open}
        style={reach(12)}
      >
        <TavIcon name="filter2" size={rem(22)} />
      </TouchableOpacity>
      <ModalSheet id={modalId}>
        <FilterForm
          filter={draft}
          onChange={change => setDraft({...draft, ...change})}
          onApply={() => apply(draft)}
          onReset={() =>
            apply({...initialDoctorsFilterState, specializationId: filter.specializationId})
          }
        />
      </ModalSheet>
    </>
  )
}

interface FilterFormProps {
  filter: DoctorsFilterState
  onChange: (change: Partial<DoctorsFilterState>) => void
  onApply: () => void
  onReset: () => void
}

function FilterForm({filter, onChange, onApply, onReset}: FilterFormProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {isTelemedAvailable} = useUserInfo()
  const specialities = useSpecialities()
  const {data: clinics = []} = useClinicFilials()

  return (
    <View style={styles.form}>
      {isTelemedAvailable && (
        <Tabs
          tabs={[
            {key: CONSULTATION_TYPES.OFFLINE, title: t('consultationTypes.offline')},
            {key: CONSULTATION_TYPES.ONLINE, title: t('consultationTypes.online')},
          ]}
          selectedKey={filter.consultationType}
          onChangeTab={consultationType => onChange({consultationType})}
        />
      )}
      <PickerInput
        label={t('specialization')}
        items={specialities.map(({id, name = ''}) => ({id, name}))}
        value={filter.specializationId}
        isWithResetButton={false}
        onChange={specializationId => onChange({specializationId})}
      />
      {clinics.length > 1 && (
        <PickerInput
          label={t('common.clinic')}
          items={clinics.map(({id, title}) => ({id, name: title || '-'}))}
          value={filter.clinicId}
          onChange={clinicId => onChange({clinicId})}
        />
      )}
      <Row>
        <AppText style={styles.switchText}>{t('DoctorsFilter.withTimeSlotsOnly')}</AppText>
        <SwitchInput
          checked={filter.withTimeSlotsOnly}
          onChange={withTimeSlotsOnly => onChange({withTimeSlotsOnly})}
          accessibilityLabel={t('DoctorsFilter.withTimeSlotsOnly')}
        />
      </Row>
      <View>
        <FlatButton isSecondary onPress={onApply}>
          {t('common.apply')}
        </FlatButton>
        <TextButton onPress={onReset}>{t('resetAll')}</TextButton>
      </View>
    </View>
  )
}

const useStyles = createStylesHook(() => ({
  form: {gap: rem(24), padding: theme.screenHSpace},
  switchText: {flex: 1, marginRight: rem(16)},
}))
