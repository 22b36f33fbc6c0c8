/*
 * Serves the personal data, photos, linked cards and settings of an account's holder and
 * relatives. The routes turn a card number into a `Patient` with `ownerOf` and then read or change
 * that object in place. A new e-mail or phone of the holder takes two requests: `changeContact`
 * sends a code, and `confirmContact` stores the contact when the code comes back.
 */
import type {LinkedMmk, UserInfo, UserInfoPatch, UserInfoPatchResult} from '@/api/schema'
import {findAccount} from './auth'
import type {Clinic} from './clinic'
import {isBrandOf} from './data/clinics'
import {toPng} from './drawings/png'
import type {Account, Patient} from './records'
import {findCode, forgetCode, sendCode} from './registration'
import {patientSession, Refusal, type Routes} from './routes'

/** The account holder, the relatives whose cards are linked, and their personal data. */
export function addOwnerRoutes(clinic: Clinic, routes: Routes) {
  routes.patient('get', '/user/info', ({account, query, caller}) => {
    const patient = ownerOf(account, query.mmkId)
    return toUserInfo(account, patient, caller.appCode, query.withPhoto)
  })

  routes.patient('patch', '/user/info', ({account, body}) => {
    const patient = ownerOf(account, body.mmkId)
    const {email, phone, ...personal} = body
    Object.assign(patient.info, toPersonalInfo(personal))
    // Only the holder's contacts are a login, so a relative's are stored at once, without a code.
    if (patient !== account.holder) {
      Object.assign(patient.info, withoutAbsent({email, phone}))
      return {}
    }
    // An absent field is skipped, but an empty string goes on to `changeContact`, which removes
    // the contact. The two results have different keys, so both fit into one answer.
    return {
      ...(email !== undefined && changeContact(clinic, account, 'email', email)),
      ...(phone !== undefined && changeContact(clinic, account, 'phone', phone)),
    }
  })

  routes.patient('post', '/user/confirmNewEmail', ({account, body}) => {
    confirmContact(clinic, account, 'email', body.code)
  })
  routes.patient('post', '/user/confirmNewPhone', ({account, body}) => {
    confirmContact(clinic, account, 'phone', body.code)
  })

  // A multipart form, which the typed routes don't read.
  routes.app.post('/user/photo', async c => {
    const {account} = patientSession(clinic, c)
    const {mmkId, photo} = await c.req.parseBody()
    // A form field can be missing or plain text, so it must prove to be an image file before its
    // bytes are read.
    if (!(photo instanceof File && photo.type.startsWith('image/')))
      throw new Refusal(400, 'incomplete')
    const data = new Uint8Array(await photo.arrayBuffer())
    ownerOf(account, mmkId?.toString()).photo = {data, type: photo.type}
    return c.text('OK')
  })
  routes.patient('delete', '/user/photo', ({account, body}) => {
    ownerOf(account, body.mmkId).photo = undefined
  })
  routes.app.get('/user/photoFile', c => {
    // The token comes in the query, since an image element can't add headers to its request.
    const {account} = patientSession(clinic, c, c.req.query('token'))
    const {photo} = ownerOf(account, c.req.query('mmkId'))
    if (!photo) throw new Refusal(404, 'notFound')
    return c.body(photo.data, 200, {'content-type': photo.type})
  })

  // Gives one entry for each pair of card and clinic: a card with `clinicIds` [1, 2] yields two
  // entries with the same number. A card without `clinicIds` yields none.
  routes.patient('get', '/mmk/linkedList', ({account, caller}): LinkedMmk[] =>
    account.relatives.flatMap(relative =>
      cardsOf(relative, caller.appCode).flatMap(({ppid, clinicIds = []}) =>
        clinicIds.map(clinicId => ({
          number: String(ppid),
          name: [relative.info.lastName, relative.info.firstName].join(' '),
          clinicId,
        })),
      ),
    ),
  )
  routes.patient('get', '/user/defaultMmkId', ({account}) => ({defaultMmkId: account.chosenOwner}))
  routes.patient('post', '/user/defaultMmkId', ({account, body}) => {
    // Called only for its refusal: a card that isn't linked throws before the choice is stored.
    ownerOf(account, body.mmkId)
    account.chosenOwner = body.mmkId
  })

  routes.patient(
    'get',
    '/user/notificationSettings',
    ({account, query}) => ownerOf(account, query.mmkId).notificationSettings,
  )
  routes.patient('post', '/user/notificationSettings', ({account, body}) => {
    ownerOf(account, body.mmkId).notificationSettings = body.settings
  })
}

/** The patient whom a request is about. A card that isn't linked to the account is refused. */
export function ownerOf(account: Account, mmkId?: string): Patient {
  // A request without a card number is about the holder, just as with 'parent'. Other numbers are
  // compared as text, and any card of a person leads to that person.
  if (!mmkId || mmkId === 'parent') return account.holder
  const owner = ownersOf(account).find(({cards}) => cards.some(({ppid}) => String(ppid) === mmkId))
  if (!owner) throw new Refusal(403, 'notYours')
  return owner
}

/**
 * The holder comes first. The array is new but the patients in it are the stored ones, so changes
 * to them last and they can be compared by identity.
 */
export const ownersOf = ({holder, relatives}: Account) => [holder, ...relatives]

const cardsOf = ({cards}: Patient, appCode: string) =>
  cards.filter(({brandId}) => isBrandOf(appCode, brandId))

async function toUserInfo(
  {holder}: Account,
  patient: Patient,
  appCode: string,
  withPhoto?: boolean,
): Promise<UserInfo> {
  const {info, photo, cards} = patient
  // Names the patient in the form that `ownerOf` reads back when the photo's address is opened.
  const mmkId = patient === holder ? 'parent' : cards[0]?.ppid
  return {
    ...info,
    photoUrl: photo && `/user/photoFile?mmkId=${mmkId}`,
    photo: withPhoto && photo ? await toBase64Png(photo) : undefined,
    mmkList: cardsOf(patient, appCode),
    canDeleteAccount: patient === holder,
  }
}

async function toBase64Png({data, type}: NonNullable<Patient['photo']>) {
  const isDrawing = type === 'image/svg+xml'
  // Only an SVG is drawn anew as PNG; other images are encoded with the bytes they were uploaded
  // with.
  return Buffer.from(isDrawing ? await toPng(Buffer.from(data).toString(), 400) : data).toString(
    'base64',
  )
}

/** Days are sent without a time and kept with one; null takes a day away. */
function toPersonalInfo({mmkId, clinicId, birthDate, dmsEndDate, ...texts}: UserInfoPatch) {
  // '19900131' becomes '19900131000000'. Null stays null and overwrites the stored day, while an
  // empty or absent day becomes undefined and is dropped, so the stored one remains.
  const toDate = (day?: string | null) => (day ? `${day}000000` : day === null ? null : undefined)
  return withoutAbsent({
    ...texts,
    birthDate: toDate(birthDate),
    dmsEndDate: toDate(dmsEndDate),
  })
}

/**
 * Without this, `Object.assign` would copy undefined over stored values. Null passes, as it clears
 * a field.
 */
const withoutAbsent = (fields: object) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))

/** The holder signs in with these, so a new one counts only once its code has been typed. */
function changeContact(
  clinic: Clinic,
  account: Account,
  kind: 'email' | 'phone',
  contact: string,
): UserInfoPatchResult {
  const {info} = account.holder
  if (!contact) {
    // One contact can be removed only while the other is there, or the holder would be left
    // without a login.
    if (!(kind === 'email' ? info.phone : info.email)) throw new Refusal(400, 'incomplete')
    info[kind] = ''
    return {}
  }
  const taken = findAccount(clinic, contact)
  // A contact that already belongs to this account is let through and gets a code like a new one.
  if (taken && taken !== account) throw new Refusal(409, 'contactTaken')
  const code = sendCode(clinic, account, kind, contact)
  return kind === 'email'
    ? {requiresEmailConfirmation: true, emailConfirmationCodeInfo: code}
    : {requiresPhoneConfirmation: true, phoneConfirmationCodeInfo: code}
}

function confirmContact(clinic: Clinic, account: Account, kind: 'email' | 'phone', code: string) {
  // `findCode` throws on a wrong code, before anything changes. The contact is taken from the sent
  // code, so what gets stored is the one that the code was made for.
  const sent = findCode(clinic, account, kind, code)
  forgetCode(clinic, sent)
  account.holder.info[kind] = sent.contact
}
