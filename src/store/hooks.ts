import {useDispatch, useSelector, useStore} from 'react-redux'
import type {AppDispatch, applicationStore, RootState} from './applicationStore'

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
/** For state that an event handler needs when it ends, not for rendering. */
export const useAppStore = useStore.withTypes<typeof applicationStore>()
