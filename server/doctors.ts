/*
 * Registers the routes that list doctors, specialities and reviews, and those that let a patient
 * review a doctor or mark a favourite. Doctors and specialities are chosen by way of schedules,
 * pass through filters, and are cut into pages last. Reviews are written to the clinic and
 * favourites to the account, and the doctor list reads both from there, so a new rating shows in
 * the next answer.
 */
import type {ClinicDoctor, ClinicDoctorsQuery, DoctorReviewsPage, VisitKind} from '@/api/schema'
import type {Clinic} from './clinic'
import {type Speciality, specialities} from './data/specialities'
import {nextId} from './ids'
import {hasFreeTime, hasSpeciality, isOfType, schedulesOf} from './planning'
import type {Account, DoctorReviewRecord, Schedule} from './records'
import {page, Refusal, type Routes} from './routes'
import {fromWire} from './time'

export function addDoctorRoutes(clinic: Clinic, routes: Routes) {
  routes.guest('get', '/clinic/doctors', ({query, caller, account}) => {
    // An absent condition lets a row through. doctorId is compared with undefined because 0 is an
    // id in use: recordType 'Doctor' leaves out just those rows. Without an account favoriteOnly
    // finds nobody.
    const rows = schedulesOf(clinic, caller.appCode).filter(
      schedule =>
        (!query.clinicId || schedule.doctor.clinicId === query.clinicId) &&
        (query.doctorId === undefined || schedule.doctor.id === query.doctorId) &&
        (!query.specializationId || hasSpeciality(schedule, query.specializationId)) &&
        offersWantedKind(schedule, query) &&
        (query.recordType !== 'Doctor' || schedule.doctor.id !== 0) &&
        (!query.favoriteOnly || !!account?.favourites.has(schedule.doctor.id)) &&
        (!query.withPlanningOnly || !!schedule.hours) &&
        matches(schedule, query.searchValue),
    )
    const free = rowsWithTimes(clinic, rows, query)
    const others = query.withTimeSlotsOnly ? [] : rows.filter(row => !free.includes(row))
    // For rows A, B, C with only B free, withSlotsFirst gives B, A, C. Without a day free is
    // empty, and the order stays as it was.
    const sorted = query.sortOrder === 'withSlotsFirst' ? [...free, ...others] : rows
    const shown = query.withTimeSlotsOnly ? free : sorted
    // The repeat comes before the paging: of 12 rows the tenth also stands eleventh, so in pages
    // of ten it ends one and opens the next. Ratings are worked out just for the rows on the page.
    return page(repeatOne(shown), query).map(row => toClinicDoctor(clinic, row, account, query))
  })

  routes.open('get', '/clinic/doctorSpecializations', ({query, caller}) => {
    const rows = schedulesOf(clinic, caller.appCode).filter(
      ({doctor, visitKinds}) =>
        (!query.clinicId || doctor.clinicId === query.clinicId) &&
        (!query.withOnlineSlots || visitKinds.some(({isOnline}) => isOnline)),
    )
    // filter makes a new array, so the sort below leaves the shared specialities in their own
    // order.
    const found = specialities.filter(
      ({id, name}) => rows.some(row => hasSpeciality(row, id)) && includes(name, query.searchValue),
    )
    // "preset" is the clinic's own order, the one of the list.
    if (query.sortOrder !== 'preset') found.sort((a, b) => a.name.localeCompare(b.name, 'ru'))
    return page(found, query).map(toSpecialization)
  })

  routes.open('get', '/clinic/doctorReviews', ({query}): DoctorReviewsPage => {
    const reviews = reviewsOf(clinic, query.doctorId)
    // Rating and distribution count all the doctor's reviews, not just those on this page.
    return {
      reviews: page(reviews, query),
      rating: averageRating(reviews) ?? null,
      distribution: [5, 4, 3, 2, 1]
        .map(rating => ({
          rating,
          count: reviews.filter(review => review.rating === rating).length,
        }))
        .filter(({count}) => count > 0),
    }
  })

  routes.patient('post', '/clinic/doctorReview', ({body}) => {
    const {doctorId, rating, text} = body
    if (!clinic.schedules.some(({doctor}) => doctor.id === doctorId))
      throw new Refusal(404, 'notFound')
    // Written as a negation so that a missing rating or NaN, for which the comparisons are false,
    // is refused as well.
    if (!(rating >= 1 && rating <= 5)) throw new Refusal(400, 'incomplete')
    // Put in front, so new reviews come first without sorting.
    clinic.reviews.unshift({id: nextId(), doctorId, rating, text, date: new Date().toISOString()})
    return 'OK'
  })

  routes.patient('post', '/clinic/toggleFavoriteDoctor', ({account, body}) => {
    // delete returns false if the doctor wasn't a favourite, who is then added; a second call
    // undoes the first.
    if (!account.favourites.delete(body.doctorId)) account.favourites.add(body.doctorId)
  })
}

/** Doctors and cabinets with free times on the day that was asked for; none without a day. */
function rowsWithTimes(clinic: Clinic, rows: Schedule[], query: ClinicDoctorsQuery) {
  const day = fromWire(query.timeSlotsDate)
  if (!day) return []
  return rows.filter(row => hasFreeTime(clinic, row, day, isWantedKind(query)))
}

const isWantedKind =
  ({visitKindId, specializationId, timeSlotsConsultationType}: ClinicDoctorsQuery) =>
  (kind: VisitKind) =>
    (!visitKindId || kind.id === visitKindId) &&
    (!specializationId || kind.specializationId === specializationId) &&
    isOfType(kind, timeSlotsConsultationType)

/** Doctors without any kind of visit are listed, too: the operator can help. */
const offersWantedKind = ({visitKinds}: Schedule, query: ClinicDoctorsQuery) =>
  visitKinds.some(isWantedKind(query)) || (!visitKinds.length && !query.visitKindId)

const toClinicDoctor = (
  clinic: Clinic,
  {doctor, visitKinds, specialities}: Schedule,
  account: Account | undefined,
  query: ClinicDoctorsQuery,
): ClinicDoctor => ({
  doctor: {...doctor, rating: averageRating(reviewsOf(clinic, doctor.id))},
  visitKinds: query.withVisitKinds ? visitKinds.filter(isWantedKind(query)) : undefined,
  review: {isFavorite: !!account?.favourites.has(doctor.id)},
  plExGrWebSpecializations: specialities.map(({id, name}) => ({
    specializationId: id,
    specializationName: name,
  })),
})

const reviewsOf = ({reviews}: Clinic, doctorId: number) =>
  reviews.filter(review => review.doctorId === doctorId)

function averageRating(reviews: DoctorReviewRecord[]) {
  if (!reviews.length) return undefined
  const sum = reviews.reduce((total, {rating}) => total + rating, 0)
  // Ratings 5, 4 and 4 give 13 / 3 = 4.33; times 10 that is 43.3, rounded 43, so the result is
  // 4.3.
  return Math.round((sum / reviews.length) * 10) / 10
}

const toSpecialization = ({id, name, shortDescription}: Speciality) => ({
  id,
  name,
  shortDescription,
  imageUrl: `/clinic/specializationImage?id=${id}`,
})

/** A real list moves while it is read by pages, so a row may come twice. */
const repeatOne = <Row>(rows: Row[]) =>
  rows.length > 10 ? [...rows.slice(0, 10), ...rows.slice(9)] : rows

const matches = ({doctor, specialities}: Schedule, text?: string) =>
  includes([doctor.plSubjName, ...specialities.map(({name}) => name)].join(' '), text)

/**
 * An empty or absent text is contained in every string, so no search means no filtering.
 */
const includes = (where: string, text = '') =>
  where.toLowerCase().includes(text.trim().toLowerCase())
