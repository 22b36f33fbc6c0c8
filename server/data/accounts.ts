/*
 * Builds the made-up accounts that the clinic begins with, and the helpers for making further
 * ones. `newPatient` gives a person empty histories and default settings, and `newAccount` wraps
 * that person as the holder of a login. The account takes its holder's id, so holders' ids must
 * not repeat. Patients, lists and sets are made anew at each call of `accounts`, so changes to one
 * set of accounts don't show in the next.
 */
import type {MmkListEntry, NotificationSettingItem} from '@/api/schema'
import {portrait} from '../drawings/portrait'
import {LOGINS, PASSWORD} from '../logins'
import type {Account, Patient} from '../records'

/**
 * Keeps ages and insurance fitting in whatever year the server starts. In 2030 Anna's insurance
 * would end on 31 December 2031 and Misha would be born in 2022. It is read once, when the module
 * loads.
 */
const thisYear = new Date().getFullYear()
/**
 * '+7 (999) 123-45-67' becomes '+79991234567'. An empty string would become a lone '+', so people
 * without a phone are given '' directly.
 */
const digits = (phone: string) => `+${phone.replace(/\D/g, '')}`
const familyCard = (ppid: string): MmkListEntry => ({ppid, brandId: 1, clinicIds: [1, 2]})

/** The account that has visited the clinic for years. */
export const MANY_VISITS = 9
/** The account that has just got its medical card. */
export const NO_VISITS = 10

/** Made-up people. What each is good for stands in `logins.ts`. */
export function accounts(): Account[] {
  const anna = newPatient(
    1,
    {
      lastName: 'Ковалёва',
      firstName: 'Анна',
      middleName: 'Сергеевна',
      gender: 'F',
      birthDate: '19880412000000',
      phone: digits(LOGINS.anna.login),
      email: 'anna@clinic.example',
      dmsName: 'Северная страховая',
      dmsNumber: '4410-227815',
      dmsEndDate: `${thisYear + 1}1231000000`,
    },
    [
      familyCard('104582'),
      {ppid: '30551', brandId: 3, clinicIds: [4]},
      {ppid: '20377', brandId: 2, clinicIds: [5]},
    ],
  )
  // Both cards carry the same `ppid` under different brands, so a card number alone doesn't
  // identify a card: the brand is needed too.
  const misha = newPatient(
    2,
    {
      lastName: 'Ковалёв',
      firstName: 'Михаил',
      middleName: 'Андреевич',
      gender: 'M',
      birthDate: `${thisYear - 8}0903000000`,
      phone: '',
    },
    [
      {ppid: '20378', brandId: 1, clinicIds: [2]},
      {ppid: '20378', brandId: 2, clinicIds: [5, 6]},
    ],
  )
  const nina = newPatient(
    3,
    {
      lastName: 'Лебедева',
      firstName: 'Нина',
      middleName: 'Петровна',
      gender: 'F',
      birthDate: '19570121000000',
      phone: '+79000000011',
    },
    [familyCard('98114')],
  )
  anna.photo = drawnPhoto(5, 'F')
  nina.photo = drawnPhoto(23, 'F')

  const boris = newPatient(
    4,
    {
      lastName: 'Орлов',
      firstName: 'Борис',
      middleName: 'Николаевич',
      gender: 'M',
      birthDate: '19790630000000',
      phone: '',
      email: LOGINS.boris.login,
    },
    [familyCard('110945')],
  )
  const vera = newPatient(
    5,
    {
      lastName: 'Зайцева',
      firstName: 'Вера',
      middleName: 'Игоревна',
      gender: 'F',
      birthDate: '19941107000000',
      phone: digits(LOGINS.vera.login),
      email: 'vera@clinic.example',
    },
    [familyCard('120016')],
  )
  const gleb = newPatient(
    6,
    {lastName: 'Фомин', firstName: 'Глеб', gender: 'M', phone: digits(LOGINS.gleb.login)},
    [familyCard('120017')],
  )
  const daria = newPatient(
    7,
    {lastName: 'Романова', firstName: 'Дарья', gender: 'F', phone: digits(LOGINS.daria.login)},
    [familyCard('120018')],
  )
  // The one holder without any card: `newPatient` falls back to an empty list.
  const egor = newPatient(8, {
    lastName: 'Власов',
    firstName: 'Егор',
    phone: digits(LOGINS.egor.login),
  })
  const zoya = newPatient(
    MANY_VISITS,
    {
      lastName: 'Мещерякова-Александровская',
      firstName: 'Зоя',
      middleName: 'Константиновна',
      gender: 'F',
      birthDate: '19490308000000',
      phone: digits(LOGINS.zoya.login),
    },
    [familyCard('77')],
  )
  const ilya = newPatient(
    NO_VISITS,
    {
      lastName: 'Новиков',
      firstName: 'Илья',
      middleName: 'Павлович',
      gender: 'M',
      birthDate: '19990917000000',
      phone: digits(LOGINS.ilya.login),
    },
    [familyCard('120019')],
  )

  // Misha and Nina are absent from this list because they exist only as Anna's relatives. Zoya's
  // favourites are the 45 ids from 101 to 145.
  return [
    newAccount(anna, {relatives: [misha, nina], favourites: new Set([2, 5])}),
    newAccount(boris),
    newAccount(vera, {hasSecondFactor: true}),
    newAccount(gleb, {expiredPassword: 'withoutToken'}),
    newAccount(daria, {expiredPassword: 'withToken'}),
    newAccount(egor),
    // More than a page of them.
    newAccount(zoya, {favourites: new Set(Array.from({length: 45}, (_, index) => 101 + index))}),
    newAccount(ilya),
  ]
}

export const newDemoAccount = (id: number) =>
  newAccount(
    newPatient(
      id,
      {
        lastName: 'Гостев',
        firstName: 'Демьян',
        middleName: 'Львович',
        gender: 'M',
        birthDate: '19900101000000',
        phone: `+79000${id}`,
        email: `demo${id}@clinic.example`,
      },
      [familyCard(String(id))],
    ),
  )

/**
 * The lists are created at each call, so no two patients share one. `cards` is kept as passed, not
 * copied.
 */
export const newPatient = (
  id: number,
  info: Patient['info'],
  cards: MmkListEntry[] = [],
): Patient => ({
  id,
  info,
  cards,
  visits: [],
  invoices: [],
  records: [],
  referrals: [],
  courses: [],
  notifications: [],
  notificationSettings: notificationSettings(),
})

/**
 * `more` is spread last, so whatever it names wins over the defaults, even an explicit undefined.
 */
export const newAccount = (holder: Patient, more: Partial<Account> = {}): Account => ({
  id: holder.id,
  password: PASSWORD,
  holder,
  relatives: [],
  chosenOwner: 'parent',
  favourites: new Set(),
  isConfirmed: true,
  hasSecondFactor: false,
  ...more,
})

const drawnPhoto = (looks: number, gender: 'M' | 'F') => ({
  data: new Uint8Array(Buffer.from(portrait(looks, gender, false))),
  type: 'image/svg+xml',
})

/**
 * Five record types times three ways of sending make 15 entries, grouped by record type, with only
 * the push ones switched on.
 */
const notificationSettings = (): NotificationSettingItem[] =>
  ['Visit', 'Mmk', 'OnlineConsultation', 'Invoice', 'External'].flatMap(recordType =>
    ['FirebasePush', 'Email', 'Sms'].map(notificationType => ({
      recordType,
      notificationType,
      enabled: notificationType === 'FirebasePush',
    })),
  )
