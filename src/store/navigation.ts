import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {useEffect, useState} from 'react'
import {useIsFocused} from '@/scenes'
import type {RootState} from './applicationStore'
import {useAppSelector} from './hooks'

export const NAVIGATION_SLICE_TOKEN = 'navigation'

export interface NavigationSliceState {
  currentScreen?: string
  previousScreen?: string
}

const slice = createSlice({
  name: NAVIGATION_SLICE_TOKEN,
  initialState: {} as NavigationSliceState,
  reducers: {
    setCurrentScreen: (state, {payload}: PayloadAction<string>) => ({
      currentScreen: payload,
      previousScreen: state.currentScreen,
    }),
  },
})

export const navigationReducer = slice.reducer
export const {setCurrentScreen} = slice.actions

const selectNavigationState = (state: RootState) => state[NAVIGATION_SLICE_TOKEN]
export const selectCurrentScreen = (state: RootState) => selectNavigationState(state).currentScreen

/**
 * Where the calling screen was opened from; nothing while another screen is on top of it. Nothing
 * at the first rendering either: the names change only after it.
 */
export function useNavigationState(): NavigationSliceState | undefined {
  const navigationState = useAppSelector(selectNavigationState)
  const isFocused = useIsFocused()
  const [isRendered, setIsRendered] = useState(false)
  useEffect(() => setIsRendered(true), [])
  return isRendered && isFocused ? navigationState : undefined
}
