import {createEntityAdapter, createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {forgetPatient} from './forgetPatient'

export const PUSH_NOTIFICATION_SLICE_TOKEN = 'push_notification'

/** A push message as the phone shows it. */
export interface PushMessage {
  /** the push service's id of the message */
  id: string
  title?: string
  body?: string
  /** all texts, numbers too */
  data?: Record<string, string | undefined>
  android?: {channelId?: string; smallIcon?: string; color?: string; visibility?: string | number}
}

const messageEntityAdapter = createEntityAdapter<PushMessage>()

const slice = createSlice({
  name: PUSH_NOTIFICATION_SLICE_TOKEN,
  initialState: {
    /** those that came while the app was open, in order of arrival */
    messages: messageEntityAdapter.getInitialState(),
    /** the push service's token of this device */
    token: undefined as string | undefined,
  },
  reducers: {
    setFCMToken(state, {payload}: PayloadAction<string>) {
      state.token = payload
    },
    addMessage(state, {payload}: PayloadAction<PushMessage>) {
      messageEntityAdapter.addOne(state.messages, payload)
    },
  },
  extraReducers: builder =>
    builder.addCase(forgetPatient, state => {
      messageEntityAdapter.removeAll(state.messages)
    }),
})

export const PushNotificationReducer = slice.reducer
export const {setFCMToken, addMessage} = slice.actions
