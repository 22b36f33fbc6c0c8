import {createAction} from '@reduxjs/toolkit'

/**
 * At a sign-out and at a change of clinic. Each slice begins anew, but for those that
 * `applicationStore.ts` keeps.
 */
export const forgetPatient = createAction('app/FORGET_PATIENT')
