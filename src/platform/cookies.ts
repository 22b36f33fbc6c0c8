import CookieManager from '@react-native-cookies/cookies'

/** The cookies of the app's requests and of the pages that it shows. */
export async function clearCookies() {
  await CookieManager.clearAll()
}
