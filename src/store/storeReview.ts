import {createAction, createReducer} from '@reduxjs/toolkit'
import type {RootState} from './applicationStore'

/** Shows and hides the question whether the patient likes the app. */
export const showRequestReview = createAction('app/storeReview/showRequestReview')
export const hideRequestReview = createAction('app/storeReview/hideRequestReview')

export interface StoreReviewState {
  isRequestReviewVisible: boolean
}

const initialState: StoreReviewState = {isRequestReviewVisible: false}

export const storeReviewReducer = createReducer(initialState, builder =>
  builder
    .addCase(showRequestReview, state => {
      state.isRequestReviewVisible = true
    })
    .addCase(hideRequestReview, state => {
      state.isRequestReviewVisible = false
    }),
)

export const selectIsRequestReviewVisible = (state: RootState) =>
  state.storeReview.isRequestReviewVisible
