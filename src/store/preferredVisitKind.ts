import {createEntityAdapter, createSlice} from '@reduxjs/toolkit'
import type {RootState} from './applicationStore'
import {useAppDispatch, useAppSelector} from './hooks'

export const PREFERRED_VISIT_KIND_TOKEN = 'preferredVisitKind'

/** The visit kind that the patient last chose for a doctor's schedule. */
export interface PreferredVisitKindEntry {
  plSubjId: number
  visitKindId: number
}

const adapter = createEntityAdapter({selectId: (entry: PreferredVisitKindEntry) => entry.plSubjId})

const slice = createSlice({
  name: PREFERRED_VISIT_KIND_TOKEN,
  initialState: adapter.getInitialState(),
  reducers: {setPreferredVisitKind: adapter.setOne},
})

export const preferredVisitKindReducer = slice.reducer
export const {setPreferredVisitKind} = slice.actions

export const selectPreferredVisitKind = (plSubjId: number) => (state: RootState) =>
  state[PREFERRED_VISIT_KIND_TOKEN].entities[plSubjId]?.visitKindId

/** Every list that shows the doctor offers the kind that was last chosen in any of them. */
export function usePreferredVisitKind({plSubjId}: {plSubjId: number}) {
  const dispatch = useAppDispatch()
  return {
    preferredVisitKindId: useAppSelector(selectPreferredVisitKind(plSubjId)),
    setPreferredVisitKindId: (visitKindId: number) =>
      dispatch(setPreferredVisitKind({plSubjId, visitKindId})),
  }
}
