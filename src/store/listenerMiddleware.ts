import {createListenerMiddleware} from '@reduxjs/toolkit'
import type {AppDispatch, RootState} from './applicationStore'

/**
 * Effects that follow an action. The store knows none: each room hands its own to `startListening`,
 * called in a fixed order by `app/listeners.ts`.
 */
export const listenerMiddleware = createListenerMiddleware()

export const startListening = listenerMiddleware.startListening.withTypes<RootState, AppDispatch>()

export type StartListening = typeof startListening
