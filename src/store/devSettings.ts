import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {BrandAppCode} from '@/config/brand.types'
import type {RootState} from './applicationStore'

export const DEV_SETTINGS_SLICE_TOKEN = 'devSettings'

/** One of the app codes that the brand offers on its server. */
export interface DevSetting {
  appCode: BrandAppCode
  /** base address of the clinic server */
  apiPath: string
  apiVersion: string
  /** chosen by the patient */
  isSelected: boolean
}

export interface DevSettingsState {
  items: DevSetting[]
  isLoaded: boolean
}

const initialState: DevSettingsState = {items: [], isLoaded: false}

const slice = createSlice({
  name: DEV_SETTINGS_SLICE_TOKEN,
  initialState,
  reducers: {
    loadDevSettings: (_state, {payload}: PayloadAction<DevSetting[]>) => ({
      items: payload,
      isLoaded: true,
    }),
    selectDevSetting(state, {payload: code}: PayloadAction<string>) {
      for (const item of state.items) item.isSelected = item.appCode.code === code
    },
  },
})

export const devSettingsReducer = slice.reducer
export const {loadDevSettings, selectDevSetting} = slice.actions

export const selectDevSettings = (state: RootState) => state[DEV_SETTINGS_SLICE_TOKEN].items
export const selectIsDevSettingsLoaded = (state: RootState) =>
  state[DEV_SETTINGS_SLICE_TOKEN].isLoaded

/** Until the patient has chosen one, the first counts as chosen. */
export const findSelectedDevSetting = (items: DevSetting[]) =>
  items.find(({isSelected}) => isSelected) ?? items[0]

export const selectSelectedDevSetting = (state: RootState) =>
  findSelectedDevSetting(selectDevSettings(state))
