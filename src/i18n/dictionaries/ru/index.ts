/*
 * Combines the Russian sections into one flat dictionary. The section modules contribute their
 * top-level keys directly, so a text from `auth` is reached as `ru.Pin.createPin`, not
 * `ru.auth.Pin.createPin`. Adding a section takes both an import and a spread into the object.
 */
import {auth} from './auth'
import {booking} from './booking'
import {clinics} from './clinics'
import {common} from './common'
import {dates} from './dates'
import {doctors} from './doctors'
import {forms} from './forms'
import {home} from './home'
import {medcard} from './medcard'
import {notifications} from './notifications'
import {profile} from './profile'
import {start} from './start'
import {telemed} from './telemed'
import {visits} from './visits'

/**
 * The spread is shallow and later entries win, so top-level names must be unique across sections.
 * If `forms` and `profile` both defined `Profile`, the object from `profile` would replace the
 * other one whole, not merge with it, and TypeScript would not report the clash. Names that differ
 * only in case, such as `Doctor` and `doctor`, are separate keys.
 */
export const ru = {
  ...common,
  ...forms,
  ...dates,
  ...start,
  ...auth,
  ...home,
  ...booking,
  ...visits,
  ...doctors,
  ...clinics,
  ...medcard,
  ...notifications,
  ...telemed,
  ...profile,
}
