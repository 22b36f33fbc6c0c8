import {createListenerMiddleware} from '@reduxjs/toolkit'
import type {AppDispatch, RootState} from './applicationStore'

/**
 * Effects that follow an action. The store doesn't know them: each folder passes its own to
 * `startListening`, and `app/listeners.ts` calls them in a fixed order.
 */
export const listenerMiddleware = createListenerMiddleware()

export const startListening = listenerMiddleware.startListening.withTypes<RootState, AppDispatch>()

export type StartListening = typeof startListening
