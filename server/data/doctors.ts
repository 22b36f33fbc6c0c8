/*
 * Builds the timetable of the clinics: one row for each pairing of a doctor or cabinet with a
 * clinic, with its hours, load and bookable kinds. Doctors, whether written by hand or put
 * together from `pick` and `chance`, pass through the same two steps: `doctor` fills in the
 * person, then `schedule` ties that person to a clinic and numbers the row. Cabinets skip the
 * first step. `history.ts` finds rows by those numbers, so the ids and clinics of the hand-made
 * doctors can't change on their own.
 */
import type {DoctorInfo, VisitCustomCheckResult, VisitKind} from '@/api/schema'
import type {Schedule} from '../records'
import {chance, pick} from './chance'
import {filials} from './clinics'
import {type Speciality, specialities, visitKindsOf} from './specialities'

/**
 * Masculine forms that turn feminine by adding "а", which `someDoctor` relies on. The list wraps
 * over indented lines, hence the split on any run of whitespace and not on a single space.
 */
const LAST_NAMES = `Абрамов Белов Виноградов Воробьёв Гаврилов Голубев Григорьев Давыдов Егоров
  Жуков Захаров Зимин Исаев Калинин Киселёв Комаров Крылов Лазарев Макаров Медведев Никитин Осипов
  Павлов Поляков Рябов Савельев Семёнов Сорокин Тарасов Тихонов Фёдоров Филатов Чернов Шестаков
  Щербаков Яковлев`.split(/\s+/)
const FIRST_NAMES = {
  M: 'Алексей Андрей Артём Виктор Денис Дмитрий Иван Илья Кирилл Максим Никита Олег Павел Сергей'.split(
    ' ',
  ),
  F: 'Алина Анастасия Валерия Виктория Дарья Екатерина Елена Ирина Ксения Марина Наталья Ольга Юлия'.split(
    ' ',
  ),
}
/**
 * Stems that still need an ending: "Павлов" becomes "Павлович" or "Павловна".
 */
const FATHERS =
  'Александров Алексеев Андреев Борисов Викторов Владимиров Дмитриев Михайлов Николаев Олегов Павлов Сергеев'.split(
    ' ',
  )

/** Enough for two hundred to have free times on one day. */
const HOW_MANY = 480
const CHILDREN_BRAND = 2
const ALL_DAY = {from: 0, to: 24}

/**
 * The id has to be in the list: the cast hides a miss from the compiler, and `undefined` would
 * travel on into `doctor`.
 */
const speciality = (id: number) => specialities.find(other => other.id === id) as Speciality

/** Every doctor and cabinet with their hours. The hand-made ones come first: each shows a special case. */
export const schedules = (): Schedule[] => [
  ...specialCases(),
  ...Array.from({length: HOW_MANY}, (_, index) => someDoctor(101 + index)),
]

/**
 * Ids 1 to 9 stay clear of the generated doctors, who start at 101. `history.ts` expects doctors
 * 1, 2 and 6 to have a row at clinic 1.
 */
function specialCases(): Schedule[] {
  const sokolova = doctor(1, 'Соколова Мария Ивановна', speciality(1), {
    workExperience: 18,
    degree: 'Кандидат медицинских наук',
    position: 'Заведующая терапевтическим отделением',
    description:
      'Ведёт пациентов с хроническими болезнями, помогает разобраться в анализах и назначениях разных врачей. Объясняет спокойно и без спешки.',
    experience: '2008–2015: городская больница, терапевт\nС 2015 года: Семейная клиника',
    education: 'Московский медицинский институт, лечебное дело, 2006',
    category: 'Врач высшей категории',
    conferences: 'Национальный конгресс терапевтов, 2024',
    hobbies: 'Лыжи и горные походы',
    professionalSkillImprovement: 'Функциональная диагностика, 2022\nГериатрия, 2024',
    publication: 'Двенадцать статей о лечении гипертонии',
  })
  const tikhonov = doctor(2, 'Тихонов Илья Павлович', speciality(1), {
    workExperience: 7,
    position: 'Дежурный врач',
    description: 'Принимает круглосуточно, без выходных, очно и по видеосвязи.',
  })
  const gusev = doctor(3, 'Гусев Антон Романович', speciality(13), {
    workExperience: 12,
  })
  const belova = doctor(4, 'Белова Ольга Сергеевна', speciality(15), {workExperience: 21})
  const nikitina = doctor(5, 'Никитина Елена Викторовна', speciality(2), {
    ageGroup: 'Child',
    workExperience: 15,
  })
  const osipov = doctor(6, 'Осипов Пётр Андреевич', speciality(3), {
    ageGroup: 'Adult',
    workExperience: 25,
  })
  // Her row below has an empty `visitKinds`, so there is nothing to book, and `addPast` in
  // `history.ts` passes her over.
  const isaeva = doctor(7, 'Исаева Тамара Львовна', speciality(4), {ageGroup: 'Unknown'})
  const krylov = doctor(8, 'Крылов Степан Ильич', speciality(5), {})
  const zimina = doctor(9, 'Зимина-Белозерская Александра Вениаминовна', speciality(6), {
    workExperience: 30,
    description:
      'Лечит заболевания уха, горла и носа у взрослых и детей с трёх лет. Подбирает лечение так, чтобы по возможности обойтись без операции, а если она всё-таки нужна, ведёт пациента от первого осмотра до выздоровления. Принимает с аллергиями, храпом, снижением слуха, головокружениями и частыми ангинами.\n\nКаждую весну читает открытые лекции для родителей о том, когда насморк ребёнка пора показать врачу.',
  })

  return [
    // One doctor at two branches: two rows that differ by clinic and schedule alone.
    schedule(sokolova, 1, [speciality(1), speciality(3)], {load: 60}),
    schedule(sokolova, 2, [speciality(1)], {load: 40}),
    // Free times at any hour of any day, also late in the evening.
    schedule(tikhonov, 1, [speciality(1)], {hours: ALL_DAY, worksDaily: true, load: 20}),
    schedule(gusev, 1, [speciality(13)], {admission: CONSENT}),
    schedule(belova, 1, [speciality(15)], {admission: CLOSED}),
    schedule(nikitina, 2, [speciality(2)], {}),
    schedule(osipov, 1, [speciality(3)], {}),
    schedule(isaeva, 3, [speciality(4)], {visitKinds: []}),
    schedule(krylov, 1, [speciality(5)], {load: 100}),
    // On leave: a doctor without any planning.
    schedule(zimina, 2, [6, 10, 11, 12, 4].map(speciality), {hours: undefined}),
    cabinet('Кабинет УЗИ', 1, speciality(16), {admission: FASTING}),
    cabinet('Процедурный кабинет', 1, speciality(17), {worksDaily: true}),
    cabinet('Процедурный кабинет', 5, speciality(17), {}),
  ]
}

/** `status`: 1 a notice, 2 a text to accept, 3 a refusal */
const FASTING: VisitCustomCheckResult = {
  status: 1,
  msgText: 'Исследование проводят натощак: за шесть часов до него ничего не ешьте.',
}
const CONSENT: VisitCustomCheckResult = {
  status: 2,
  msgText:
    'Хирург может предложить небольшую операцию в день приёма. Записываясь, вы подтверждаете, что прочитали памятку: не принимайте препараты, разжижающие кровь, за трое суток до приёма и сообщите врачу об аллергии.',
}
const CLOSED: VisitCustomCheckResult = {
  status: 3,
  msgText:
    'Врач принимает только пациентов, которых уже ведёт. Позвоните в клинику, чтобы попасть в лист ожидания.',
}

/**
 * Each trait asks `pick` or `chance` with its own last number, so that one draw doesn't decide
 * another. A new trait needs a number not used here or in `schedule` and `kindsOf`.
 */
function someDoctor(id: number): Schedule {
  const filial = pick(filials, id, 1)
  const isForChildren = filial.brandId === CHILDREN_BRAND
  // Pediatricians get a draw of their own at the children's brand; those who miss it may still
  // become one through `byShare`.
  const own = isForChildren && chance(id, 2) < 0.6 ? speciality(2) : pick(byShare, id, 3)
  const gender = chance(id, 4) < 0.35 ? 'M' : 'F'
  const ending = gender === 'F' ? 'а' : ''
  const name = [
    pick(LAST_NAMES, id, 5) + ending,
    pick(FIRST_NAMES[gender], id, 6),
    pick(FATHERS, id, 7) + (gender === 'F' ? 'на' : 'ич'),
  ].join(' ')
  // A draw of 0.5 gives 3 + 16 = 19 years, and so the highest category, which starts at 13.
  // Graduation is put one year before work began.
  const workExperience = 3 + Math.floor(chance(id, 8) * 32)
  const graduated = new Date().getFullYear() - workExperience - 1

  // For the photo, `undefined` and an empty string mean different things: `doctor` replaces the
  // first with the usual address and keeps the second, which leaves the doctor without a picture.
  return schedule(
    doctor(id, name, own, {
      ageGroup: isForChildren || own.id === 2 ? 'Child' : 'Any',
      workExperience,
      category: workExperience > 12 ? 'Врач высшей категории' : 'Врач первой категории',
      education: `Медицинский институт, ${own.name.toLowerCase()}, ${graduated}`,
      photoUrl: chance(id, 11) < 0.9 ? undefined : '',
    }),
    filial.id,
    [own],
    {load: Math.round(30 + chance(id, 12) * 60)},
  )
}

/** Each speciality as often as it has doctors, to pick from. */
const byShare = specialities.flatMap(one => Array<Speciality>(one.share).fill(one))

/**
 * Values in `more` win over the defaults above the spread. `photoUrl` comes after it on purpose:
 * an explicit `undefined` in `more` would otherwise wipe out the default address.
 */
function doctor(
  id: number,
  fullName: string,
  {id: specializationId, name: specializationInfo}: Speciality,
  more: Partial<DoctorInfo>,
): DoctorInfo {
  // Relies on the order surname, first name, patronymic with single spaces. A hyphenated surname
  // stays whole.
  const [lastName, firstName, middleName] = fullName.split(' ')
  return {
    id,
    plSubjName: fullName,
    lastName,
    firstName,
    middleName,
    specializationId,
    specializationInfo,
    ageGroup: 'Any',
    ...more,
    photoUrl: more.photoUrl ?? `/clinic/doctorPhoto?doctorId=${id}`,
  }
}

/**
 * Ties a person to one clinic. `person` is copied, so the same doctor can be passed again for
 * another branch without the rows sharing clinic or number.
 */
function schedule(
  person: DoctorInfo,
  clinicId: number,
  own: Speciality[],
  more: Partial<Schedule>,
): Schedule {
  // Doctor 1 at clinic 2 becomes 12. A cabinet has doctor id 0 and counts from its speciality
  // instead: (9000 + 16) * 10 + 1 = 90161. Clinic ids must stay below 10, or doctor 1 at clinic 11
  // would get the 21 of doctor 2 at clinic 1.
  const plSubjId = (person.id || 9000 + (own[0]?.id ?? 0)) * 10 + clinicId
  const isEarly = chance(plSubjId, 20) < 0.5
  // The spread comes last, so a key that is present but `undefined` still overrides: `hours:
  // undefined` takes the default shift away, which is how a doctor on leave is made.
  return {
    doctor: {...person, clinicId, plSubjId, plParamsId: 1},
    specialities: own,
    visitKinds: own.flatMap(one => kindsOf(one, person.id)),
    hours: isEarly ? {from: 8, to: 15} : {from: 13, to: 21},
    load: 50,
    ...more,
  }
}

/**
 * The first visit has to stay in front, because `addPast` in `history.ts` books the kind at index
 * 0. The draws use the doctor's id and not the row's number, so they don't depend on the branch.
 */
function kindsOf(own: Speciality, doctorId: number): VisitKind[] {
  const {first, repeated, long, online} = visitKindsOf(own)
  const isLong = chance(doctorId, 21) < 0.3
  // Doctors 1 and 2 are sure to have an online kind: `history.ts` books video visits with both and
  // has no fallback if none is found.
  const isOnline = doctorId < 3 || chance(doctorId, 22) < 0.5
  return [first, repeated, ...(isLong ? [long] : []), ...(isOnline ? [online] : [])]
}

/** A cabinet or a service that is booked without choosing a doctor. */
const cabinet = (name: string, clinicId: number, own: Speciality, more: Partial<Schedule>) =>
  schedule(
    {id: 0, plSubjName: name, specializationId: own.id, specializationInfo: own.name, photoUrl: ''},
    clinicId,
    [own],
    {visitKinds: [visitKindsOf(own).service], hours: {from: 8, to: 20}, ...more},
  )
