import {createAction, createReducer, createSelector} from '@reduxjs/toolkit'
import type {SessionTokens} from '@/api/schema'
import type {RootState} from './applicationStore'

/** Stands for the account holder's own medical card, where a linked card has its number. */
export const DEFAULT_CHOSEN_OWNER_MMK_ID = 'parent'

export interface ProfileState {
  /** null until start-up or a sign-in has decided it */
  isAuthorized: boolean | null
  authToken: string | null
  refreshToken: string | null
  /** From a sign-in that still lacks the second factor or a new password. Until then the patient is a guest. */
  pendingSignInToken: string | null
}

const initialState: ProfileState = {
  isAuthorized: null,
  authToken: null,
  refreshToken: null,
  pendingSignInToken: null,
}

/** The pair is also written to the device as the session. */
export const setTokens = createAction<SessionTokens>('app/ProfileScreen/SET_TOKENS')
/** Not kept on the device, so that a restart can't skip the second factor or the new password. */
export const setPendingSignInToken = createAction<string | undefined>(
  'app/ProfileScreen/SET_PENDING_SIGN_IN_TOKEN',
)
export const setIsAuthorized = createAction<boolean>('app/ProfileScreen/SET_IS_AUTHORIZED')

export const profileReducer = createReducer(initialState, builder =>
  builder
    .addCase(setTokens, (_state, {payload}) => ({
      authToken: payload.authToken ?? null,
      refreshToken: payload.refreshToken ?? null,
      isAuthorized: !!payload.authToken,
      pendingSignInToken: null,
    }))
    .addCase(setPendingSignInToken, (state, {payload}) => {
      state.pendingSignInToken = payload ?? null
    })
    .addCase(setIsAuthorized, (state, {payload}) => {
      state.isAuthorized = payload
    }),
)

export const selectIsAuthorized = (state: RootState) => state.profile.isAuthorized

export const selectPendingSignInToken = (state: RootState) => state.profile.pendingSignInToken

export const selectTokens = createSelector(
  (state: RootState) => state.profile,
  ({authToken, refreshToken}) => ({authToken, refreshToken}),
)
