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
  isSignInUnfinished: boolean
}

const initialState: ProfileState = {
  isAuthorized: null,
  authToken: null,
  refreshToken: null,
  isSignInUnfinished: false,
}

/**
 * The pair is also written to the device as the session, unless the sign-in still owes a second
 * factor or a new password: such a pair stays in memory, so that a restart can't skip what is owed.
 */
export const setTokens = createAction<SessionTokens & {isSignInUnfinished?: boolean}>(
  'app/ProfileScreen/SET_TOKENS',
)
export const setIsAuthorized = createAction<boolean>('app/ProfileScreen/SET_IS_AUTHORIZED')

export const profileReducer = createReducer(initialState, builder =>
  builder
    .addCase(setTokens, (_state, {payload}) => ({
      authToken: payload.authToken ?? null,
      refreshToken: payload.refreshToken ?? null,
      isAuthorized: !!payload.authToken,
      isSignInUnfinished: !!payload.isSignInUnfinished,
    }))
    .addCase(setIsAuthorized, (state, {payload}) => {
      state.isAuthorized = payload
    }),
)

export const selectIsAuthorized = (state: RootState) => state.profile.isAuthorized

/** The pair held opens nothing but the rest of the sign-in: it is neither stored nor refreshed. */
export const selectIsSignInUnfinished = (state: RootState) => state.profile.isSignInUnfinished

export const selectTokens = createSelector(
  (state: RootState) => state.profile,
  ({authToken, refreshToken}) => ({authToken, refreshToken}),
)
