import type {Direction} from '@/api/schema'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useToday} from '@/hooks'
import {useNavigation} from '@/scenes'
import {findOption, getDirectionState, getOptions, type OptionChoice} from './directionState'

/** What has come of a direction, and the ways to a visit that belongs to it. */
export function useDirectionNewVisit({direction}: {direction?: Direction}) {
  const navigation = useNavigation()
  const state = getDirectionState(direction, useToday())

  /** Opens the free times of the chosen doctor; without a choice, those of the first. */
  const navigateToNewVisit = (choice?: OptionChoice) => {
    const doctor = (choice ? findOption(direction, choice) : getOptions(direction)[0])?.doctor
    if (!direction || !doctor) return
    navigation.push('Doctors', {
      specialization: {
        specialityId: doctor.specializationId,
        specialityName: doctor.specializationInfo,
      },
      doctorId: doctor.id,
      visitKindId: direction.visitKindId ?? undefined,
      // The doctor's own clinic, even if the direction lists the doctor under another branch.
      clinicId: doctor.clinicId ?? undefined,
      consultationType: direction.isOnline ? CONSULTATION_TYPES.ONLINE : CONSULTATION_TYPES.OFFLINE,
      directionId: direction.id ?? undefined,
    })
  }

  const startBooking = () => {
    if (state.optionsCount === 1) navigateToNewVisit()
    else if (direction) navigation.navigate('DirectionNewVisit', {id: direction.id})
  }

  return {...state, navigateToNewVisit, startBooking}
}
