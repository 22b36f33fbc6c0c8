import type {DoctorCallValues} from './doctorCallValues'

export interface StepProps {
  values: DoctorCallValues
  /** The request is under way. */
  isLoading: boolean
  onConfirm: (answers: Partial<DoctorCallValues>) => void
}
