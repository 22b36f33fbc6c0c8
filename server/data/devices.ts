/*
 * Builds sign-in sessions for an account, one for each user agent in a fixed list. Ids and tokens
 * are drawn anew on every call, so two calls never return the same sessions.
 */
import {randomUUID} from 'node:crypto'
import type {ParsedUserAgent} from '@/api/schema'
import type {Account, Session} from '../records'

/**
 * One entry has no `browser` and the other no `device`, so readers of a session meet both gaps.
 */
const DEVICES: ParsedUserAgent[] = [
  {device: {vendor: 'Samsung', model: 'Galaxy Tab S9'}, os: {name: 'Android', version: '14'}},
  {
    os: {name: 'Windows', version: '11'},
    browser: {name: 'Firefox', version: '140.0', major: '140'},
  },
]

/** Where somebody signed in long ago and never signed out. */
export const otherDevices = (account: Account): Session[] =>
  DEVICES.map(userAgent => ({
    jti: randomUUID(),
    account,
    appCode: '',
    authToken: randomUUID(),
    refreshToken: randomUUID(),
    expiresAt: 0,
    opens: 'everything',
    userAgent,
  }))
