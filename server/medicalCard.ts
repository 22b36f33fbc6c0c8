/*
 * Serves the medical card: records, their files, ratings and referrals. Most lookups start from
 * the patient that ownerOf finds for the account and mmkId, while a download, which names no card,
 * goes through all patients of the account. Stored records are turned into the API's shapes on
 * each request. Ratings are written back to the record, and a copy goes to clinic.letters.
 */
import type {Direction, DoctorInfo, MmkHeader} from '@/api/schema'
import type {Clinic} from './clinic'
import {recordTypes} from './data/recordTypes'
import {drawDocument} from './drawings/documents'
import {ownerOf, ownersOf} from './owners'
import type {MedicalRecord, Patient, Referral} from './records'
import {page, patientSession, Refusal, type Routes} from './routes'
import {dayFromNow, toMoment} from './time'

export function addMedicalCardRoutes(clinic: Clinic, routes: Routes) {
  routes.open('get', '/mmk/recordTypes', () => recordTypes)

  routes.patient('get', '/mmk/headers', ({account, query}) => {
    // An empty text is found in every record, so no filter means all of them.
    const text = (query.filterString ?? '').trim().toLowerCase()
    // Anything but "asc", a missing order included, puts the newest first.
    const direction = query.sortOrder === 'asc' ? 1 : -1
    const found = ownerOf(account, query.mmkId)
      .records.filter(
        record =>
          (!query.specificRecordId || record.id === query.specificRecordId) &&
          (!query.recordTypeIdFilter || record.typeId === query.recordTypeIdFilter) &&
          [record.title, record.schedule?.doctor.plSubjName, typeName(record)]
            .join(' ')
            .toLowerCase()
            .includes(text),
      )
      .sort((a, b) => (a.date.getTime() - b.date.getTime()) * direction)
    return page(found, query).map(toHeader)
  })

  routes.patient('get', '/mmk/recordData', ({account, query}) => {
    const {date, files} = findRecord(ownerOf(account, query.mmkId), query.id)
    return {
      files: files.map(({id, name, extension, isLost}) => ({
        id,
        name,
        extension,
        createUTC: date.toISOString(),
        fileExists: !isLost,
      })),
    }
  })

  routes.patient('post', '/mmk/review', ({account, body}) => {
    const record = findRecord(ownerOf(account, body.mmkId), body.motconsuId)
    // Written as a negation so that a missing or non-numeric rating is refused too. Zero must stay
    // out, since toHeader uses it for a record not yet rated.
    if (!(body.rating >= 1 && body.rating <= 5)) throw new Refusal(400, 'incomplete')
    record.rating = body.rating
    clinic.letters.push({subject: `Оценка приёма: ${record.title}`, ...body})
  })

  // Downloaded by address, with the token among the parameters.
  routes.app.get('/mmk/file', async c => {
    const {account} = patientSession(clinic, c, c.req.query('token'))
    const id = Number(c.req.query('fileId'))
    for (const patient of ownersOf(account)) {
      for (const record of patient.records) {
        // A lost file is passed over and ends as 404, in keeping with fileExists: false in
        // /mmk/recordData.
        const file = record.files.find(file => file.id === id && !file.isLost)
        if (!file) continue
        const {data, type} = await drawDocument(patient, record, file)
        // The whole length is known before sending, so even a slow download can show its progress.
        const headers = {'content-type': type, 'content-length': String(data.length)}
        return c.body(file.seconds ? trickle(data, file.seconds) : data, 200, headers)
      }
    }
    throw new Refusal(404, 'notFound')
  })

  routes.patient('get', '/mmk/directions', ({account, query}) => {
    const patient = ownerOf(account, query.mmkId)
    // Referrals with every visit booked are left out only when filterAnswered is exactly false. A
    // missing value keeps them.
    return patient.referrals
      .map(referral => toDirection(clinic, patient, referral))
      .filter(
        ({id, dirAnswList}) =>
          (!query.specificRecordId || id === query.specificRecordId) &&
          (query.filterAnswered !== false || !dirAnswList?.every(({planningId}) => planningId)),
      )
  })
}

/** Sends the file in small pieces, as a large one comes over a slow connection. */
function trickle(data: Uint8Array<ArrayBuffer>, seconds: number) {
  // Ten pieces a second, one per 100 ms: 250 000 bytes over 5 seconds go as 50 pieces of 5000.
  // Rounding the size up leaves a shorter last piece, and a very small file ends sooner.
  const pieces = seconds * 10
  const size = Math.ceil(data.length / pieces)
  let sent = 0
  return new ReadableStream<Uint8Array<ArrayBuffer>>({
    async pull(stream) {
      // The stream doesn't pull again until this promise settles, so pieces keep their order and
      // pace.
      await new Promise(resolve => setTimeout(resolve, 100))
      stream.enqueue(data.subarray(sent, sent + size))
      sent += size
      if (sent >= data.length) stream.close()
    },
  })
}

function findRecord({records}: Patient, id: number): MedicalRecord {
  const record = records.find(record => record.id === id)
  if (!record) throw new Refusal(404, 'notFound')
  return record
}

const typeName = ({typeId}: MedicalRecord) => recordTypes.find(({id}) => id === typeId)?.name

const toHeader = (record: MedicalRecord): MmkHeader => ({
  id: record.id,
  clinicId: record.clinicId,
  dateTime: toMoment(record.date),
  doctor: record.schedule?.doctor,
  recordType: {name: typeName(record)},
  webName: record.title,
  specializationName: record.schedule?.doctor.specializationInfo,
  rating: record.rating ?? 0,
})

/**
 * Joins a referral with the doctors who can fulfil it and the visits already booked on it. With
 * isAnyBranch the doctors form one group without a clinic, otherwise one group per clinic.
 */
function toDirection(clinic: Clinic, {visits}: Patient, referral: Referral): Direction {
  const {id, clinicId, kind, doctorName, issued, validDays, plSubjIds} = referral
  const {isAnyBranch, visitCount = 1} = referral
  const doctors = clinic.schedules
    .map(({doctor}) => doctor)
    .filter(({plSubjId = 0}) => plSubjIds.includes(plSubjId))
  const toOption = (doctor: DoctorInfo) => ({
    plSubjId: doctor.plSubjId,
    plSubjName: doctor.plSubjName,
    doctor,
  })
  const branches = [...new Set(doctors.map(doctor => doctor.clinicId))]
  // Cancelled visits don't count, which frees their place for a new booking. With visitCount 3 and
  // one booked visit 100007, dirAnswList holds the planningIds 100007, null, null.
  const booked = visits.filter(({directionId, isCancelled}) => directionId === id && !isCancelled)
  return {
    id,
    clinicId,
    visitKindId: kind.id,
    visitKindName: kind.name,
    doctorName,
    beginDate: toMoment(issued),
    endDate: validDays === undefined ? undefined : toMoment(dayFromNow(validDays)),
    isOnline: !!kind.isOnline,
    plSubjClinic: isAnyBranch
      ? [{plSubj: doctors.map(toOption)}]
      : branches.map(branch => ({
          clinicId: branch,
          plSubj: doctors.filter(doctor => doctor.clinicId === branch).map(toOption),
        })),
    dirAnswList: Array.from({length: visitCount}, (_, index) => ({
      planningId: booked[index]?.id ?? null,
    })),
  }
}
