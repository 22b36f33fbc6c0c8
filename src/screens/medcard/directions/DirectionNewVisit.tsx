/*
 * Collects a branch and a doctor for a direction and passes the pair on to the list of free times.
 * The outer component loads the direction and turns away one that is missing or already booked.
 * The form combines the direction's own groups with the loaded branches: the groups say where
 * there is a choice, the branches give the names. The chosen branch then decides which doctors are
 * listed.
 */
import {useState} from 'react'
import {useClinicFilials, useDirection} from '@/api'
import type {ClinicFilial, Direction} from '@/api/schema'
import {ContentState, FormWrapper, PickerInput, RecordNotFound} from '@/components'
import {type Translate, useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {getBookedVisitId} from '@/utils/directions'
import {ANY_CLINIC, getClinicId, getOptionId, getOptionsAt} from './directionState'
import {useDirectionNewVisit} from './useDirectionNewVisit'

/** Asks where and with whom, when a direction leaves a choice. */
export function DirectionNewVisit() {
  const {t} = useTranslation()
  const {params} = useRoute<'DirectionNewVisit'>()
  const {direction, isLoading, error, refetch} = useDirection(params.id)

  if (!direction) {
    return (
      <ContentState
        isLoading={isLoading}
        error={error}
        onRetry={refetch}
        isEmpty
        EmptyComponent={RecordNotFound}
      />
    )
  }
  // After the booking, the way back leads here. The form would book the same visit again.
  if (getBookedVisitId(direction)) {
    return <ContentState isEmpty emptyText={t('DirectionInfo.answered')} />
  }
  // The key drops the picks made for one direction when the route moves to another.
  return <OptionForm key={direction.id} direction={direction} />
}

function OptionForm({direction}: {direction: Direction}) {
  const {t} = useTranslation()
  const {data: branches, isLoading, error, refetch} = useClinicFilials()
  const {navigateToNewVisit} = useDirectionNewVisit({direction})
  const [chosenClinicId, setClinicId] = useState<number>()
  const [plSubjId, setPlSubjId] = useState<number>()

  const clinics = listClinics(direction, branches ?? [], t)
  // A sole branch counts as chosen without a tap. It is derived on each render, not stored, so it
  // also works when the branches arrive after the first render.
  const clinicId = chosenClinicId ?? (clinics.length === 1 ? clinics[0]?.id : undefined)
  // Options without a doctor are left out because navigateToNewVisit does nothing for them.
  const doctors = getOptionsAt(direction, clinicId)
    .filter(({doctor}) => doctor)
    .map(option => ({id: getOptionId(option), name: option.plSubjName ?? ''}))
  // Compared with undefined, not tested for truth, because 0 is a valid id here: ANY_CLINIC.
  const isComplete = clinicId !== undefined && plSubjId !== undefined

  return (
    <ContentState
      isLoading={isLoading}
      // "Any branch" needs no list of them.
      error={clinics.length ? undefined : error}
      onRetry={refetch}
    >
      <FormWrapper
        disabled={!isComplete}
        onSubmit={() => isComplete && navigateToNewVisit({clinicId, plSubjId})}
      >
        <PickerInput
          label={t('common.clinic')}
          items={clinics}
          value={clinicId}
          onChange={setClinicId}
          isWithResetButton={false}
        />
        <PickerInput
          label={t('common.doctor')}
          items={doctors}
          value={plSubjId}
          onChange={setPlSubjId}
          isWithResetButton={false}
        />
      </FormWrapper>
    </ContentState>
  )
}

/** The branches at which there is somebody to see, "any" before them. */
function listClinics({plSubjClinic = []}: Direction, branches: ClinicFilial[], t: Translate) {
  // A group without a clinic id counts as ANY_CLINIC. With groups for 6, 5 and none, and loaded
  // branches 5, 6 and 9, the result is "any", 5, 6: the order is that of the branches, and 9 drops
  // out. A set also merges groups that repeat a branch.
  const clinicIds = new Set(plSubjClinic.map(getClinicId))
  const known = branches
    .filter(({id}) => id !== ANY_CLINIC && clinicIds.has(id))
    .map(({id, title}) => ({id, name: title ?? t('common.clinic')}))
  return clinicIds.has(ANY_CLINIC) ? [{id: ANY_CLINIC, name: 'ANY'}, ...known] : known
}
