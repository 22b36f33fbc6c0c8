import {createAction, createReducer, createSelector} from '@reduxjs/toolkit'
import type {SessionTokens} from '@/api/schema'
import type {RootState} from './applicationStore'

/** Stands for the account holder's own medical card, where a linked card has its number. */
export const DEFAULT_CHOSEN_OWNER_MMK_ID = 'parent'

export interface ProfileState {
  /** Null until start-up or a sign-in has decided it. Who still owes a second factor or a new password is a guest. */
  isAuthorized: boolean | null
  authToken: string | null
  refreshToken: string | null
}

const initialState: ProfileState = {
  isAuthorized: null,
  authToken: null,
  refreshToken: null,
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
      isAuthorized: !!payload.authToken && !payload.isSignInUnfinished,
    }))
    .addCase(setIsAuthorized, (state, {payload}) => {
      state.isAuthorized = payload
    }),
)

export const selectIsAuthorized = (state: RootState) => state.profile.isAuthorized

export const selectTokens = createSelector(
  (state: RootState) => state.profile,
  ({authToken, refreshToken}) => ({authToken, refreshToken}),
)
