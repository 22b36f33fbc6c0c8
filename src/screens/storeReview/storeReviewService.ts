import dayjs from 'dayjs'
import {getAppInfoFromCache} from '@/api'
import type {AppInfo} from '@/api/schema'
import BUILD_FLAGS from '@/config/constants'
import {device} from '@/platform/device'
import {openLink} from '@/platform/links'
import {requestStoreReview} from '@/platform/storeReview'
import {navigationService} from '@/scenes'
import {storage} from '@/storage/storage'
import {applicationStore, hideRequestReview, showRequestReview} from '@/store'

const version = BUILD_FLAGS.IS_DEV ? 'v4' : 'v2'

export const STORE_REVIEW_KEYS = {
  weight: `STORE_REVIEW_KEYS/weight/${version}`,
  canRequestReviewAfterAt: `STORE_REVIEW_KEYS/canRequestReviewAfterAt/${version}`,
}

/** From this sum of experiences on, the app asks whether the patient likes it. */
const ENOUGH_WEIGHT = 5

/** The app's page in the store that it came from; in the first one known when it came from none. */
function getStoreAddress({linkGooglePlay, linkRuStore}: AppInfo, installer: string) {
  if (installer === 'com.android.vending') return linkGooglePlay
  if (installer === 'ru.vk.store') return linkRuStore
  const isStoreWithoutLink = ['com.amazon.venezia', 'com.sec.android.app.samsungapps'].includes(
    installer,
  )
  return isStoreWithoutLink ? undefined : linkGooglePlay || linkRuStore
}

async function openStorePage(): Promise<boolean> {
  const address = getStoreAddress(getAppInfoFromCache() ?? {}, await device.getInstaller())
  if (!address) return false
  await openLink(address)
  return true
}

const failed = () => false

function hide({until}: {until?: dayjs.Dayjs} = {}) {
  applicationStore.dispatch(hideRequestReview())
  if (until) storage.set(STORE_REVIEW_KEYS.canRequestReviewAfterAt, until.valueOf())
}

/** Adds up the patient's experiences with the app, and decides when to ask for a review. */
export const storeReviewService = {
  /** The weight of a good experience is positive, that of a bad one negative. */
  trackEvent({weight}: {weight: number}) {
    if (!getAppInfoFromCache()?.isReviewEnabled) return

    const sum = (storage.getNumber(STORE_REVIEW_KEYS.weight) ?? 0) + weight
    storage.set(STORE_REVIEW_KEYS.weight, sum)

    const canAskAfter = storage.getNumber(STORE_REVIEW_KEYS.canRequestReviewAfterAt) ?? 0
    if (sum >= ENOUGH_WEIGHT && canAskAfter <= Date.now()) {
      applicationStore.dispatch(showRequestReview())
    }
  },

  handleAskLater: () => hide({until: dayjs().add(3, 'day')}),

  handleNeverAsk: () => hide({until: dayjs().add(1, 'year')}),

  /** If no review page could be opened, the app will ask again. */
  async handleLeaveReview() {
    const isDone =
      (await requestStoreReview().catch(failed)) || (await openStorePage().catch(failed))
    if (isDone) storeReviewService.handleNeverAsk()
    else hide()
  },

  openWriteExtendedReview() {
    hide()
    navigationService.navigate('LeaveReview')
  },
}
