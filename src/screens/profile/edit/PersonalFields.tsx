/*
 * Lays out the name, gender and birth date rows for a person or a pet, and reports an edit upward
 * as a partial form. Two facts, whether the clinic treats pets and whether the record is the
 * account holder's, choose the rows and their wording. Gender opens a picker and the birth date a
 * calendar, while names are typed and checked by isFioValid.
 */
import {useState} from 'react'
import {useAppInfo} from '@/api'
import type {Gender} from '@/api/schema'
import {PickerModal, useModal} from '@/components'
import {isFioValid} from '@/hooks'
import {useTranslation} from '@/i18n'
import {DayRow} from './DayRow'
import {ProfileFieldRow} from './ProfileFieldRow'
import type {ProfileForm} from './profileForm'

interface PersonalFieldsProps {
  form: ProfileForm
  onChange: (changes: Partial<ProfileForm>) => void
  isHolder: boolean
  isEditable: boolean
}

const GENDERS = ['M', 'F'] as const
/**
 * Months count from 0, so this is 1 January 1900 in the phone's time zone.
 */
const OLDEST = new Date(1900, 0, 1)

/** Names, gender and birth date. The account of a pet clinic has a name alone, its pets have all. */
export function PersonalFields({form, onChange, isHolder, isEditable}: PersonalFieldsProps) {
  const {t} = useTranslation()
  const {isPetClinic} = useAppInfo()
  // Kept in state so that the latest allowed birth date stays the same Date object across renders.
  const [openedAt] = useState(() => new Date())
  // In a pet clinic the holder gets the last name row alone, with a blank title, and a pet gets
  // the pet wording without a middle name. Elsewhere kind is 'default' and all rows show.
  const isPetAccount = isPetClinic && isHolder
  const kind = isPetClinic && !isHolder ? 'pet' : 'default'

  return (
    <>
      <ProfileFieldRow
        title={isPetAccount ? ' ' : t(`form.lastName.${kind}`)}
        value={form.lastName}
        onChangeText={lastName => onChange({lastName})}
        enabled={isEditable}
        isRequired={isHolder}
        validationFunc={isFioValid}
      />
      {!isPetAccount && (
        <ProfileFieldRow
          title={t(`form.firstName.${kind}`)}
          value={form.firstName}
          onChangeText={firstName => onChange({firstName})}
          enabled={isEditable}
          isRequired={isHolder}
          validationFunc={isFioValid}
        />
      )}
      {!isPetClinic && (
        <ProfileFieldRow
          title={t('form.middleName')}
          value={form.middleName}
          onChangeText={middleName => onChange({middleName})}
          enabled={isEditable}
          validationFunc={isFioValid}
        />
      )}
      {!isPetAccount && (
        <>
          <GenderRow
            gender={form.gender}
            kind={kind}
            enabled={isEditable}
            onChange={gender => onChange({gender})}
          />
          <DayRow
            title={t('form.birthDate')}
            day={form.birthDate}
            onChange={birthDate => onChange({birthDate})}
            minimumDate={OLDEST}
            maximumDate={openedAt}
            enabled={isEditable}
            isWithBorderBottom={false}
          />
        </>
      )}
    </>
  )
}

interface GenderRowProps {
  gender?: Gender
  kind: 'pet' | 'default'
  enabled: boolean
  onChange: (gender: Gender) => void
}

/**
 * An unknown letter such as 'X' finds no entry in GENDERS: the row stays empty, and the picker
 * gets an id that matches none of its items.
 */
function GenderRow({gender, kind, enabled, onChange}: GenderRowProps) {
  const {t} = useTranslation()
  const {modalId, showModal, closeModal} = useModal()
  // Some clinics write other letters too.
  const shownGender = GENDERS.find(known => known === gender)
  return (
    <>
      <ProfileFieldRow
        title={t('form.gender')}
        value={shownGender ? t(`EditProfile.gender.${shownGender}.${kind}`) : ''}
        enabled={enabled}
        onPress={showModal}
      />
      <PickerModal
        modalId={modalId}
        closeModal={closeModal}
        items={GENDERS.map(id => ({
          id,
          name: t(`EditProfile.genderOptions.${id}.${kind}`),
        }))}
        selectedItemId={gender}
        onSelect={onChange}
      />
    </>
  )
}
