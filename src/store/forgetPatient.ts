import {createAction} from '@reduxjs/toolkit'

/**
 * Dispatched at a sign-out and at a change of clinic. Each slice goes back to its initial state, except
 * those that `applicationStore.ts` keeps.
 */
export const forgetPatient = createAction('app/FORGET_PATIENT')
