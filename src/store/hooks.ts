import {useDispatch, useSelector, useStore} from 'react-redux'
import type {AppDispatch, applicationStore, RootState} from './applicationStore'

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
/** For what an event needs to know at its end, not for drawing. */
export const useAppStore = useStore.withTypes<typeof applicationStore>()
