/*
 * Checks when the review question appears and what the answers lead to, using the real store and
 * storage. App info is written straight into the query cache, where the service looks for it. Time
 * is faked, so quiet periods can be skipped by setting the clock.
 */
import {queryClient} from '@/api'
import type {AppInfo} from '@/api/schema'
import {device} from '@/platform/device'
import {openLink} from '@/platform/links'
import {storage} from '@/storage/storage'
import {applicationStore, hideRequestReview, selectIsRequestReviewVisible} from '@/store'
import {storeReviewService} from './storeReviewService'

jest.mock('@/platform/links', () => ({openLink: jest.fn(async () => {})}))

const DAY = 24 * 60 * 60 * 1000

const setAppInfo = (appInfo: AppInfo) =>
  queryClient.setQueryData(['get', '/appInfo', {}], {isReviewEnabled: true, ...appInfo})
const isAsked = () => selectIsRequestReviewVisible(applicationStore.getState())

/**
 * Hides the question first, so the result tells whether these weights brought it up. The sum in
 * storage is kept between calls within a test.
 */
function isAskedAfter(...weights: number[]) {
  applicationStore.dispatch(hideRequestReview())
  for (const weight of weights) storeReviewService.trackEvent({weight})
  return isAsked()
}

beforeEach(() => {
  jest.useFakeTimers()
  storage.clearAll()
  setAppInfo({})
})
afterEach(() => jest.useRealTimers())

// The sums are 2.5, then 5, which reaches the limit, then 2.5 again.
test('asks once the good experiences outweigh the bad ones by enough', () => {
  expect(isAskedAfter(2.5)).toBe(false)
  expect(isAskedAfter(2.5)).toBe(true)
  expect(isAskedAfter(-2.5)).toBe(false)
})

test('counts nothing while the server has switched the question off', () => {
  setAppInfo({isReviewEnabled: false})
  expect(isAskedAfter(5)).toBe(false)
  setAppInfo({})
  // Had the 5 been counted, the sum would now be 7.5 and the question would show.
  expect(isAskedAfter(2.5)).toBe(false)
})

test.each([
  {answer: 'handleAskLater', days: 3},
  {answer: 'handleNeverAsk', days: 365},
] as const)('after $answer it keeps quiet for $days days', ({answer, days}) => {
  isAskedAfter(5)
  storeReviewService[answer]()
  expect(isAsked()).toBe(false)

  // The sum stays above the limit, so time alone decides. For three days the clock stands at day
  // 2, then day 4; for a year at day 364, then 366, which also covers a leap year.
  jest.setSystemTime(Date.now() + (days - 1) * DAY)
  expect(isAskedAfter(1)).toBe(false)
  jest.setSystemTime(Date.now() + 2 * DAY)
  expect(isAskedAfter(1)).toBe(true)
})

const links = {linkGooglePlay: 'https://play.example/app', linkRuStore: 'https://ru.example/app'}

test.each([
  {installer: 'com.android.vending', appInfo: links, opened: links.linkGooglePlay},
  {installer: 'ru.vk.store', appInfo: links, opened: links.linkRuStore},
  {installer: '', appInfo: links, opened: links.linkGooglePlay},
  {installer: '', appInfo: {linkRuStore: links.linkRuStore}, opened: links.linkRuStore},
  {installer: 'com.android.vending', appInfo: {linkRuStore: links.linkRuStore}, opened: undefined},
  {installer: 'com.amazon.venezia', appInfo: links, opened: undefined},
])(
  'a thumbs-up in an app from "$installer" opens $opened',
  async ({installer, appInfo, opened}) => {
    setAppInfo(appInfo)
    jest.spyOn(device, 'getInstaller').mockResolvedValue(installer)
    // The mock is shared by the cases, so links opened by earlier ones must be forgotten.
    jest.mocked(openLink).mockClear()
    isAskedAfter(5)

    await storeReviewService.handleLeaveReview()
    // Expects one call with the address as its sole argument, or no call when the store has no
    // known link.
    expect(jest.mocked(openLink).mock.calls).toEqual(opened ? [[opened]] : [])
    // Only a review page that opened is a reason to keep quiet.
    expect(isAskedAfter(1)).toBe(!opened)
  },
)
