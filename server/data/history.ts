/*
 * Fills the patients of an account with visits, records, invoices, referrals, drug courses and
 * notifications, pushing into the arrays they already hold and returning nothing. Every visit goes
 * through `book`, which hands back the stored object so that callers can mark it paid or cancelled
 * afterwards. The past is added before the plans, since `addPlans` attaches files to the first
 * record and sends notices about the first record and invoice. Dates count from the present
 * moment, so the data stays fresh whenever it is built.
 */
import type {VisitKind} from '@/api/schema'
import {ASSIGNMENTS_INTAKE_STATES, ASSIGNMENTS_INTAKE_FOOD_LINKS as FOOD} from '@/config/constants'
import {nextId} from '../ids'
import type {
  Account,
  BookedVisit,
  DrugCourse,
  Invoice,
  MedicalRecord,
  Patient,
  RecordFile,
  Referral,
  Schedule,
} from '../records'
import {addMinutes, dayFromNow, MINUTE} from '../time'
import {MANY_VISITS, NO_VISITS} from './accounts'
import {chance, pick} from './chance'
import {notices} from './notices'
import {specialities, visitKindsOf} from './specialities'

/** Doctors of `doctors.ts` by the number of their schedule. */
const SOKOLOVA = 11
const TIKHONOV = 21
const OSIPOV = 61
/**
 * These follow the sum in `schedule` of `doctors.ts`: doctor id times ten plus clinic, so 61 is
 * doctor 6 at clinic 1. A cabinet counts 9000 plus its speciality in place of the doctor id.
 */
const ULTRASOUND = 90161

/** Account 1 and demo accounts get everything there is to see, the others a little. */
export function addHistory({id, holder, relatives}: Account, schedules: Schedule[]) {
  // Among rich accounts only the holder gets the long past of 28 visits; relatives get 4 like
  // everybody else.
  const isRich = id === 1 || id > 100
  for (const patient of [holder, ...relatives]) {
    // This check guards the past only: the plans below are added whether or not the holder has a
    // card.
    if (!patient.cards.length || id === NO_VISITS) continue
    if (id === MANY_VISITS)
      addPast(patient, schedules, {visits: 400, invoices: 400, daysBetween: 4})
    else addPast(patient, schedules, {visits: isRich && patient === holder ? 28 : 4})
  }
  if (isRich) addPlans(holder, schedules)
  if (id === MANY_VISITS) addConsultations(holder, schedules)
}

/** What lies behind a patient: visits, records with files, invoices. */
function addPast(
  patient: Patient,
  schedules: Schedule[],
  {visits = 0, invoices = 12, daysBetween = 16},
) {
  // A patient's past stays within the branches named on their cards; a card without `clinicIds`
  // adds none.
  const branches = new Set(patient.cards.flatMap(({clinicIds = []}) => clinicIds))
  // Only the year counts: in 2025 somebody born in 2008 is a child and somebody born in 2007 an
  // adult. A missing date gives NaN, which compares as false, so the patient passes for an adult.
  const isChild = Number(patient.info.birthDate?.slice(0, 4)) > new Date().getFullYear() - 18
  // Leaves out cabinets, whose doctor id is 0, and doctors with nothing to book, as
  // `visitKinds[0]` is read below. Children see only doctors of the group "Child", and adults see
  // all the others.
  const known = schedules.filter(
    ({doctor, visitKinds}) =>
      branches.has(doctor.clinicId ?? 0) &&
      doctor.id !== 0 &&
      visitKinds.length > 0 &&
      (doctor.ageGroup === 'Child') === isChild,
  )
  for (let index = 0; index < visits; index++) {
    const schedule = pick(known, patient.id, index, 50)
    // Index 0 is the latest visit, five days back, and each next one lies `daysBetween` earlier.
    // The time falls on a half hour: a draw of 0.47 gives 9 + 9 / 2 = 13.5, or 13:30.
    const start = dayFromNow(
      -5 - index * daysBetween,
      9 + Math.floor(chance(patient.id, index, 51) * 20) / 2,
    )
    const visit = book(patient, schedule, schedule.visitKinds[0] as VisitKind, start)
    // Must agree with `isPaid` in `invoiceOf`, which uses the same limit for the same index.
    visit.isPaid = index > 2
    // The fourth visit is the cancelled one and leaves no records. With 4 visits in all it is the
    // oldest.
    if (index === 3) visit.isCancelled = true
    else addRecords(patient, visit, index)
    if (index < invoices) patient.invoices.push(invoiceOf(visit, index))
  }
}

/** What lies ahead, for those who try the app: a visit of every kind, referrals, drugs, news. */
function addPlans(patient: Patient, schedules: Schedule[]) {
  const plan = planFor(patient, schedules)
  // Already under way: it began about eight minutes ago, and an online visit lasts 30.
  const online = plan(TIKHONOV, addMinutes(roundUp(new Date(), 1), -8), true)
  online.isPaid = true
  // Near enough for the patient to report that they have come.
  const next = plan(SOKOLOVA, roundUp(addMinutes(new Date(), 60), 30))
  // The half hour after `next` was rounded from an hour ahead: at 10:10 that visit lands on 11:30,
  // so it is 60 to 90 minutes away.
  plan(ULTRASOUND, dayFromNow(3, 8.5)).isPaid = true
  plan(TIKHONOV, dayFromNow(6, 19), true)
  plan(OSIPOV, dayFromNow(9, 17.5)).isCancelled = true

  addReferrals(patient, next)
  // A long document and a slow one, which a phone may have trouble with.
  patient.records[0]?.files.push(
    {...toFile('История болезни.pdf'), pages: 100},
    {...toFile('Протокол операции.pdf'), seconds: 6},
  )
  patient.courses.push(...courses())
  // Comes after the visits are booked, as the notices need their ids and start times.
  patient.notifications.push(
    ...notices({online, next, record: patient.records[0], invoice: patient.invoices[0]}),
  )
}

/** An online visit that ends while the app is tried, and one that is too far off for a phone's timer. */
function addConsultations(patient: Patient, schedules: Schedule[]) {
  const plan = planFor(patient, schedules)
  // Began 27 minutes before the next full minute and lasts 30, so it ends three to four minutes
  // from now.
  plan(SOKOLOVA, addMinutes(roundUp(new Date(), 1), -27), true)
  // Timers in JavaScript keep their delay in a signed 32-bit number of milliseconds, which runs
  // out after about 24.8 days.
  plan(SOKOLOVA, dayFromNow(30, 12), true)
}

/**
 * Binds patient and schedules once, so that callers name just the row, the start and whether the
 * visit is online.
 */
const planFor =
  (patient: Patient, schedules: Schedule[]) =>
  (plSubjId: number, start: Date, isOnline = false) => {
    // Both casts assume a hit: the number must exist in `schedules`, and that row must offer a
    // kind of the wanted sort. The first match wins, which for a doctor is the first visit.
    const schedule = schedules.find(({doctor}) => doctor.plSubjId === plSubjId) as Schedule
    const kind = schedule.visitKinds.find(kind => !!kind.isOnline === isOnline) as VisitKind
    return book(patient, schedule, kind, start)
  }

function book(patient: Patient, schedule: Schedule, kind: VisitKind, start: Date) {
  const visit: BookedVisit = {id: nextId(), schedule, kind, start}
  patient.visits.push(visit)
  return visit
}

/**
 * A time already on the mark stays as it is; 10:10 with 30 minutes gives 10:30.
 */
const roundUp = (date: Date, minutes: number) =>
  new Date(Math.ceil(date.getTime() / (minutes * MINUTE)) * minutes * MINUTE)

/**
 * The remainders spread the documents over the visits: index 0 gets a conclusion and a blood test,
 * index 1 a rating and an X-ray, index 2 a blood test and a certificate. The conclusion is added
 * first, so `records[0]` is that of the latest visit.
 */
function addRecords({records}: Patient, {schedule, start}: BookedVisit, index: number) {
  const add = (typeId: number, title: string, text: string, ...names: string[]) => {
    // `typeId` also sets the time, ten minutes per step: an X-ray, type 3, is dated half an hour
    // after the visit began.
    const record: MedicalRecord = {
      id: nextId(),
      clinicId: schedule.doctor.clinicId,
      typeId,
      title,
      text,
      date: addMinutes(start, typeId * 10),
      schedule,
      files: names.map(toFile),
    }
    records.push(record)
    return record
  }
  const visit = add(
    1,
    `Приём: ${schedule.doctor.specializationInfo}`,
    CONCLUSION,
    'Заключение врача.pdf',
  )
  if (index % 4 === 1) visit.rating = 5
  if (index % 2 === 0) add(2, 'Общий анализ крови', BLOOD_TEST, 'Общий анализ крови.pdf')
  if (index % 5 === 1)
    add(3, 'Рентгенография', X_RAY, 'Описание.pdf', 'Снимок.png', '!Архив снимков.zip')
  if (index % 9 === 2) add(4, 'Справка', NOTE, 'Справка.pdf', 'Памятка.txt')
}

/** "!" marks a file whose content the clinic has lost. */
const toFile = (name: string): RecordFile => {
  // "!Архив снимков.zip" becomes the name "Архив снимков" and the extension ".zip", dot included.
  // The name must contain a dot: with -1 the slices would cut at the last letter.
  const dot = name.lastIndexOf('.')
  return {
    id: nextId(),
    name: name.slice(0, dot).replace('!', ''),
    extension: name.slice(dot),
    isLost: name.startsWith('!'),
  }
}

/** The latest two are still to be paid, the third one only at the reception. */
const invoiceOf = ({id, schedule, kind, start}: BookedVisit, index: number): Invoice => ({
  id: nextId(),
  clinicId: schedule.doctor.clinicId,
  number: `${start.getFullYear() % 100}-${nextId()}`,
  date: start,
  isPaid: index > 2,
  canBePaid: index !== 2,
  visitId: id,
  servs: [
    {billDetPayId: nextId(), servInfo: kind.name, price: kind.price, count: 1},
    {billDetPayId: nextId(), servInfo: 'Забор крови', price: 700, count: 2},
    {billDetPayId: nextId(), servInfo: 'Кардиограмма', price: 900, servCancelled: index % 2 === 0},
  ],
})

/** Among them one for two visits, of which the `next` is booked. */
function addReferrals({referrals}: Patient, next: BookedVisit) {
  // Picks the kind from the speciality: online if asked for, `service` for ids above 15, which are
  // the cabinets, otherwise a first visit. `more` is spread last and can replace any default.
  const refer = (
    specialityId: number,
    plSubjIds: number[],
    validDays?: number,
    {isOnline = false, ...more}: Partial<Referral> & {isOnline?: boolean} = {},
  ) => {
    const speciality = specialities.find(({id}) => id === specialityId) ?? specialities[0]
    if (!speciality) return
    const {first, online, service} = visitKindsOf(speciality)
    referrals.push({
      id: nextId(),
      clinicId: 1,
      kind: isOnline ? online : specialityId > 15 ? service : first,
      doctorName: 'Соколова Мария Ивановна',
      issued: dayFromNow(-12, 12),
      validDays,
      plSubjIds,
      ...more,
    })
  }
  refer(3, [OSIPOV], 30)
  // 12 is the same doctor as SOKOLOVA at clinic 2.
  refer(1, [SOKOLOVA, 12, TIKHONOV], 14)
  refer(1, [TIKHONOV], undefined, {isOnline: true})
  refer(16, [ULTRASOUND], -2)
  refer(10, [], 60)
  refer(1, [SOKOLOVA, TIKHONOV], 90, {isAnyBranch: true, visitCount: 2})
  refer(1, [SOKOLOVA], undefined, {visitCount: 0})
  // Counts from the end, so it depends on the order above: the second to last referral is the one
  // for two visits. Another `refer` call after it would move the link to the wrong one.
  next.directionId = referrals.at(-2)?.id
}

function courses(): DrugCourse[] {
  const doctor = {lastName: 'Соколова', firstName: 'Мария', middleName: 'Ивановна'}
  // Both days are included: [-4, 5] with three hours makes 10 days and 30 intakes. Only days
  // before today get a mark, so today's intakes are open even when their hour has passed.
  const course = (
    [firstDay, lastDay]: [number, number],
    hours: number[],
    more: Omit<DrugCourse, 'id' | 'clinicId' | 'intakes'>,
  ): DrugCourse => ({
    id: nextId(),
    clinicId: 1,
    intakes: Array.from({length: lastDay - firstDay + 1}, (_, index) => firstDay + index).flatMap(
      day =>
        hours.map(hour => ({
          id: nextId(),
          time: dayFromNow(day, hour),
          mark: day < 0 ? pastMark(day, hour) : undefined,
        })),
    ),
    ...more,
  })
  return [
    course([-4, 5], [9, 14, 20], {
      drugName: 'Амоксициллин 500 мг',
      unit: 'капсула',
      dose: '1',
      form: 'Капсулы',
      method: 'Внутрь, запивая водой',
      foodLink: FOOD.AFTER,
      doctor,
    }),
    course([-10, 20], [9], {
      drugName: 'Витамин D3 2000 МЕ',
      unit: 'капли',
      dose: '4',
      form: 'Раствор',
      method: 'Внутрь, с ложкой воды',
      foodLink: FOOD.DURING,
    }),
    course([7, 13], [8, 20], {
      drugName: 'Омепразол 20 мг',
      unit: 'капсула',
      dose: '1',
      form: 'Капсулы',
      method: 'Внутрь, не разжёвывая',
      foodLink: FOOD.BEFORE,
      doctor,
    }),
    course([-40, -31], [9, 21], {
      drugName: 'Хлоргексидин 0,05\u00a0%',
      unit: 'мл',
      dose: '15',
      form: 'Раствор',
      method: 'Полоскать горло минуту',
      foodLink: FOOD.NONE,
      doctor,
    }),
    // To be taken now, at whatever hour the app is tried.
    ...[
      {drugName: 'Ибупрофен 200 мг', foodLink: FOOD.AFTER, doctor},
      {drugName: 'Магний B6', foodLink: FOOD.AFTER},
      {drugName: 'Лоратадин 10 мг', foodLink: FOOD.NONE, doctor},
    ].map(drug =>
      course([0, 0], [currentHour()], {
        unit: 'таблетка',
        dose: '1',
        form: 'Таблетки',
        method: 'Внутрь, запивая водой',
        ...drug,
      }),
    ),
  ]
}

/** To five minutes: 14.25 is a quarter past two. Never a full hour: the other medicines have theirs then. */
function currentHour() {
  // At 14:17 this gives 855 minutes, or 14.25. At 14:02 it rounds to 14:00 and steps back to
  // 13:55. In the first five minutes after midnight the step back would give -5, which is held at
  // 0 to stay within today.
  const now = new Date()
  const minutes = now.getHours() * 60 + Math.floor(now.getMinutes() / 5) * 5
  return Math.max(0, minutes % 60 ? minutes : minutes - 5) / 60
}

/**
 * A draw below 0.1 is skipped, from 0.1 up to 0.2 postponed, and the rest are taken.
 */
function pastMark(day: number, hour: number) {
  const luck = chance(-day, hour, 60)
  if (luck < 0.1) return ASSIGNMENTS_INTAKE_STATES.SKIPPED
  return luck < 0.2 ? ASSIGNMENTS_INTAKE_STATES.POSTPONED : ASSIGNMENTS_INTAKE_STATES.DONE
}

const CONCLUSION = `Жалобы: усталость, головная боль по вечерам.
Осмотр: состояние удовлетворительное, дыхание чистое.
Давление 124/80, пульс 72, температура 36,6.

Рекомендации:
1. Режим сна, прогулки не меньше часа в день.
2. Общий анализ крови, кардиограмма.
3. Повторный приём через месяц.`

const BLOOD_TEST = `Гемоглобин: 138 г/л (норма 120–150)
Эритроциты: 4,6 (норма 3,9–5,0)
Лейкоциты: 6,2 (норма 4,0–9,0)
Тромбоциты: 251 (норма 180–320)
СОЭ: 8 мм/ч (норма 2–15)
Глюкоза: 5,1 ммоль/л (норма 3,9–6,1)`

const X_RAY = `Органы грудной клетки в двух проекциях.
Очаговых изменений нет. Корни структурны.
Сердце не расширено.

Заключение: без патологии.`

const NOTE = `Справка дана для посещения бассейна.
Противопоказаний не выявлено.
Действительна шесть месяцев.`
