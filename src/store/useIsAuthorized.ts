import {useAppSelector} from './hooks'
import {selectIsAuthorized} from './profile'

/** Null until it is known. */
export const useIsAuthorized = () => useAppSelector(selectIsAuthorized)
