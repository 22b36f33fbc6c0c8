import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {RootState} from './applicationStore'

export const UNSENT_REMARKS_TOKEN = 'unsentRemarks'

/** What the patient adds to a booking. */
export interface VisitRemarks {
  reason: string
  /** The patient books for somebody else, who is named here. */
  isAnotherPatient: boolean
  lastName: string
  firstName: string
  middleName: string
  /** as typed, "DD.MM.YYYY" */
  birthDate: string
}

interface UnsentRemarks {
  /** whose card is booked for */
  mmkId?: string
  doctorId?: number
  remarks?: VisitRemarks
}

const slice = createSlice({
  name: UNSENT_REMARKS_TOKEN,
  initialState: {} as UnsentRemarks,
  reducers: {
    keepRemarks: (_state, {payload}: PayloadAction<UnsentRemarks>) => payload,
    forgetRemarks: () => ({}),
  },
})

export const unsentRemarksReducer = slice.reducer
export const {keepRemarks, forgetRemarks} = slice.actions

/**
 * What was written to a booking that the clinic hasn't taken: whoever chooses another time with the same
 * doctor needn't write it again.
 */
export const selectUnsentRemarks =
  (mmkId: string | undefined, doctorId?: number) =>
  ({[UNSENT_REMARKS_TOKEN]: unsent}: RootState) =>
    unsent.mmkId === mmkId && unsent.doctorId === doctorId ? unsent.remarks : undefined
