import {useAppSelector} from './hooks'
import {selectIsAuthorized, selectIsSignInUnfinished} from './profile'

/** Null until it is known. Who still owes the second factor or a new password is a guest to all screens. */
export const useIsAuthorized = () =>
  useAppSelector(state => selectIsAuthorized(state) && !selectIsSignInUnfinished(state))
