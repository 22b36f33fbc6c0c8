/*
 * Registers accounts and replaces passwords, each confirmed by a one-time code. `sendCode` notes
 * in `clinic.sentCodes` which account asked, for what purpose and with which contact; `findCode`
 * checks a typed code against that note, and `forgetCode` removes it. The changes of e-mail and
 * phone in the owners' routes go through the same three functions.
 */
import type {ConfirmationCodeInfo, RequestNewAccountCodeBody} from '@/api/schema'
import {codeInfo, findAccount} from './auth'
import type {Clinic} from './clinic'
import {newAccount, newPatient} from './data/accounts'
import {agreements} from './data/agreements'
import {nextId} from './ids'
import {VALID_CODE} from './logins'
import type {Account, SentCode} from './records'
import {Refusal, type Routes} from './routes'

export function addRegistrationRoutes(clinic: Clinic, routes: Routes) {
  routes.open('post', '/auth/registerNewUser', ({body}) => {
    // When both contacts are given, the e-mail is the one that is looked up and gets the code.
    const login = body.email || body.phone
    if (!login) throw new Refusal(400, 'incomplete')
    checkPassword(body.password)
    const accepted = new Set(body.agreementList)
    if (agreements.some(({isRequired, agreementId}) => isRequired && !accepted.has(agreementId))) {
      throw new Refusal(400, 'incomplete')
    }

    const known = findAccount(clinic, login)
    // Only a confirmed account blocks its login. An unconfirmed one is dropped and made anew, so
    // somebody who never typed the code can register again.
    if (known?.isConfirmed) throw new Refusal(409, 'loginTaken')
    clinic.accounts = clinic.accounts.filter(account => account !== known)

    const {email, phone, lastName, firstName, middleName, gender, birthDate} = body
    const account = newAccount(
      newPatient(nextId(), {
        email,
        phone,
        lastName,
        firstName,
        middleName,
        gender,
        birthDate: birthDate && `${birthDate}000000`,
      }),
      {password: body.password, isConfirmed: false},
    )
    clinic.accounts.push(account)
    return sendCode(clinic, account, 'account', login)
  })

  routes.open('post', '/auth/requestNewAccountConfirmationCode', ({body}) => {
    const account = findNewcomer(clinic, body)
    sendCode(clinic, account, 'account', body.login)
  })

  routes.open('post', '/auth/confirmNewAccount', ({body}) => {
    const account = findNewcomer(clinic, body)
    // `findCode` throws on a wrong code, so the account stays unconfirmed and the code can be
    // tried again.
    forgetCode(clinic, findCode(clinic, account, 'account', body.confirmationCode))
    account.isConfirmed = true
  })

  routes.open('post', '/auth/initPasswordChanging', ({body}) => {
    const account = findAccount(clinic, body.login)
    if (!account) throw new Refusal(404, 'unknownUser')
    return sendCode(clinic, account, 'password', body.login)
  })

  routes.open('post', '/auth/checkPasswordChangingConfirmationCode', ({body}) => {
    // Only checks the code and doesn't forget it, because `changePassword` needs it once more. An
    // unknown login finds no code and is refused as 'wrongCode'.
    findCode(clinic, findAccount(clinic, body.login), 'password', body.confirmationCode)
  })

  routes.open('post', '/auth/changePassword', ({body}) => {
    const account = findAccount(clinic, body.login)
    const sent = findCode(clinic, account, 'password', body.confirmationCode)
    // Checked before the code is forgotten, so after a weak password the same code still works for
    // another try.
    checkPassword(body.newPassword)
    forgetCode(clinic, sent)
    sent.account.password = body.newPassword
    sent.account.expiredPassword = undefined
  })
}

function findNewcomer(clinic: Clinic, {login, password}: RequestNewAccountCodeBody): Account {
  const account = findAccount(clinic, login)
  // An unknown login and a wrong password get the same answer.
  if (!account || account.password !== password) throw new Refusal(400, 'unknownUser')
  return account
}

/**
 * A missing password counts as empty and is refused; eight characters are enough.
 */
function checkPassword(password = '') {
  if (password.length < 8) throw new Refusal(400, 'weakPassword')
}

/** Nothing is really sent: the code is always the same, but it counts only after this. */
export function sendCode(
  clinic: Clinic,
  account: Account,
  purpose: SentCode['purpose'],
  contact: string,
): ConfirmationCodeInfo {
  // An account has at most one code for each purpose, so asking again replaces the earlier
  // contact. Codes for other purposes stay: an e-mail and a phone can wait side by side.
  clinic.sentCodes = clinic.sentCodes.filter(
    sent => sent.account !== account || sent.purpose !== purpose,
  )
  clinic.sentCodes.push({account, purpose, contact})
  return codeInfo(contact)
}

export function findCode(
  clinic: Clinic,
  account: Account | undefined,
  purpose: SentCode['purpose'],
  code: string,
): SentCode {
  // The purpose must match too: a code requested for 'password' doesn't confirm an 'email'.
  const sent = clinic.sentCodes.find(sent => sent.account === account && sent.purpose === purpose)
  if (!sent || code !== VALID_CODE) throw new Refusal(400, 'wrongCode')
  return sent
}

/** A code serves once. */
export const forgetCode = (clinic: Clinic, used: SentCode) => {
  // Compares by identity, so `used` must be the object that `findCode` returned, not a copy.
  clinic.sentCodes = clinic.sentCodes.filter(sent => sent !== used)
}
