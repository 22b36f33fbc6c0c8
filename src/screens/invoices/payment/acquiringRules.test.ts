/*
 * Checks by a table of addresses when a brand's rule is met: by a text found anywhere in the
 * address, or by parameters behind its last question mark. A missing or empty rule doesn't match,
 * while an empty set of parameters does.
 */
import type {AcquiringRule} from '@/config/brand.types'
import {matchesRule} from './acquiringRules'

/**
 * The number is compared as text, so 1 meets "a=1"; b only has to be there, even empty as in "b=".
 */
const params = {a: 1, b: null} as unknown as AcquiringRule['params']

test.each<{address: string; rule?: AcquiringRule; isMatch: boolean}>([
  {address: 'https://bank.example/pay/success', rule: {path: '/pay/success'}, isMatch: true},
  {address: 'https://bank.example/?back=/pay/success', rule: {path: '/pay/success'}, isMatch: true},
  {address: 'https://bank.example/pay/1', rule: {path: '/pay/success'}, isMatch: false},
  {address: 'https://bank.example/?a=1&b=7', rule: {params}, isMatch: true},
  {address: 'https://bank.example/?a=1', rule: {params}, isMatch: false},
  {address: 'https://bank.example/?a=2&b=7', rule: {params}, isMatch: false},
  {address: 'https://bank.example/?next=x?a=1&b=', rule: {params}, isMatch: true},
  {address: 'https://bank.example/', rule: {params}, isMatch: false},
  {address: 'https://bank.example/', rule: {params: {}}, isMatch: true},
  {address: 'https://bank.example/', rule: {}, isMatch: false},
  {address: 'https://bank.example/', isMatch: false},
])('$address by $rule: $isMatch', ({address, rule, isMatch}) => {
  expect(matchesRule(address, rule)).toBe(isMatch)
})
