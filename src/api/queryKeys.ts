/*
 * Names the beginnings of cache keys and bundles them into groups that go stale together. React
 * Query matches a key by its leading elements, so `['get', '/visit/list']` reaches each cached
 * visit list, whatever parameters follow. `QueryKeys` is built from `qk`, and `invalidate` hands
 * each key of a group to the query client. A beginning that differs from the key a read really
 * uses matches nothing and raises no error, so both have to change together. `getQuery` works from
 * the other end of a key: it takes out the parameters, by which the client decides what is stored
 * and reported.
 */
import type {QueryKey} from '@tanstack/react-query'
import type {ClinicDoctorsQuery, paths, VisitListQuery} from './schema'

/** Covers every read of one server operation, whatever its parameters. */
const apiKey = <Method extends 'get' | 'post', Path extends keyof paths>(
  method: Method,
  path: Path,
) => [method, path] as const

/** The beginnings of the query cache's keys. A key covers all that begin with it. */
export const qk = {
  /** the unread counts */
  notifications: ['notifications'],
  notificationsList: apiKey('post', '/notification/list'),
  appInfo: apiKey('get', '/appInfo'),
  clinicDoctors: apiKey('get', '/clinic/doctors'),
  clinicFavoriteDoctors: ['clinicFavoriteDoctors'],
  clinicDoctorSpecs: ['clinicDoctorSpecs'],
  clinicSpecializations: apiKey('get', '/clinic/doctorSpecializations'),
  clinicFilials: apiKey('get', '/clinic/filials'),
  clinicPromos: apiKey('get', '/clinic/promoActions'),
  clinicReviews: apiKey('get', '/clinic/doctorReviews'),
  clinicBrandInfo: apiKey('get', '/clinic/brandInfo'),
  visitList: apiKey('get', '/visit/list'),
  invoiceList: apiKey('get', '/invoice/list'),
  invoice: apiKey('get', '/invoice/byId'),
  invoiceDebt: apiKey('get', '/invoice/debt'),
  userInfo: apiKey('get', '/user/info'),
  defaultMmkId: apiKey('get', '/user/defaultMmkId'),
  mmkLinkedList: apiKey('get', '/mmk/linkedList'),
  mmkHeaders: apiKey('get', '/mmk/headers'),
  mmkRecordData: apiKey('get', '/mmk/recordData'),
  mmkRecordTypes: apiKey('get', '/mmk/recordTypes'),
  mmkDirections: apiKey('get', '/mmk/directions'),
  mmkPrescriptionsByDate: apiKey('get', '/mmk/prescriptionsByDate'),
  mmkPrescribedDrugs: apiKey('get', '/mmk/prescribedDrugs'),
  drugPrescriptions: apiKey('get', '/drug/prescriptions'),
  notificationSettings: apiKey('get', '/user/notificationSettings'),
  authSessions: apiKey('get', '/auth/sessions'),
  doctorFreeDates: apiKey('get', '/planning/doctorFreeDates'),
  doctorsTimeSlots: apiKey('get', '/planning/doctorsTimeSlots'),
  visitKinds: apiKey('get', '/planning/visitKinds'),
  visitChatInfo: apiKey('get', '/visit/chatInfo'),
  storyList: apiKey('get', '/story/list'),
  faq: apiKey('get', '/faq'),
} as const

/**
 * Joins the parameters of two reads, all optional, so that `timeSlotsDate`, `searchValue` and
 * `filterString` can be looked up on any key. Nothing is checked at run time.
 */
type Query = Partial<ClinicDoctorsQuery & VisitListQuery>

/** What a read asks for. Keys of `$api` hold it as `{params: {query}}`, those of paged lists as it is. */
export function getQuery(key: QueryKey): Query {
  // The parameters have to be the last element. `['get', '/clinic/doctors', {params: {query:
  // {searchValue: 'x'}}}]` gives `{searchValue: 'x'}`. A key of strings alone gives its last
  // string, on which these lookups are undefined, and an empty key gives `{}`.
  const last = (key.at(-1) ?? {}) as Query & {params?: {query?: Query}}
  return last.params?.query ?? last
}

/**
 * A list of key beginnings, strings only, so a group can't single out one set of parameters.
 * `invalidate` drops repeats by identity: `qk.clinicDoctors`, in both `clinic` and `doctorReview`,
 * counts once because both hold the same array.
 */
export type QueryKeyGroup = readonly (readonly string[])[]

/** What grows old together: a change invalidates whole groups. */
export const QueryKeys = {
  notifications: [qk.notifications, qk.notificationsList],
  directions: [qk.mmkDirections],
  appInfo: [qk.appInfo],
  clinic: [
    qk.clinicDoctors,
    qk.clinicSpecializations,
    qk.clinicFilials,
    qk.clinicPromos,
    qk.clinicReviews,
    qk.clinicBrandInfo,
  ],
  /** the lists and each single visit */
  appointments: [qk.visitList],
  invoices: [qk.invoiceList, qk.invoice, qk.invoiceDebt],
  userProfile: [qk.userInfo, qk.defaultMmkId, qk.mmkLinkedList],
  medicalRecords: [
    qk.mmkHeaders,
    qk.mmkRecordData,
    qk.mmkRecordTypes,
    qk.mmkPrescriptionsByDate,
    qk.mmkPrescribedDrugs,
    qk.drugPrescriptions,
  ],
  notificationSettings: [qk.notificationSettings],
  authSessions: [qk.authSessions],
  stories: [qk.storyList],
  favoriteDoctors: [qk.clinicFavoriteDoctors],
  doctorReview: [qk.clinicDoctors, qk.clinicReviews],
  schedule: [qk.doctorFreeDates, qk.doctorsTimeSlots, qk.visitKinds],
} as const satisfies Record<string, QueryKeyGroup>
