import {isAvailableAsync, requestReview} from 'expo-store-review'

/** Lets the patient rate the app without leaving it. Answers whether the phone could ask. */
export async function requestStoreReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) return false
  await requestReview()
  return true
}
