import {prefetchAfterAuth} from '@/api'
import {
  applicationStore,
  resetStorySlice,
  selectIsLogoutProcessing,
  selectTokens,
  setIsPinPassed,
} from '@/store'
import {resetApiDataAfterChangeMmk} from './resetApiData'

const {dispatch, getState} = applicationStore

/**
 * The steps after the PIN. The PIN lock replaces all scenes, so the tabs are mounted anew after it.
 */
export async function afterPassPin() {
  await resetApiDataAfterChangeMmk()
  // "Log out" can be pressed while the data is being prepared.
  if (selectIsLogoutProcessing(getState()) || !selectTokens(getState()).authToken) return
  prefetchAfterAuth()
  dispatch(setIsPinPassed(true))
  dispatch(resetStorySlice())
}

export const useAfterPassPin = () => afterPassPin
