import brandConfig from './brandConfig'
import {mergeLayers} from './mergeLayers'

test.each([
  ['a later value wins', {a: 1, b: 1}, {b: 2}, {a: 1, b: 2}],
  ['a left-out value keeps the earlier one', {a: 1}, {a: undefined}, {a: 1}],
  ['an explicit null replaces', {a: {b: 1}}, {a: null}, {a: null}],
  [
    'lists merge by position',
    {a: [{x: 1, y: 1}, 2, 3]},
    {a: [{x: 5}, 7]},
    {a: [{x: 5, y: 1}, 7, 3]},
  ],
  [
    'records merge at every depth',
    {a: {b: {c: 1, d: 1}}},
    {a: {b: {c: 2}}},
    {a: {b: {c: 2, d: 1}}},
  ],
])('%s', (_, lower, upper, merged) => {
  expect(mergeLayers(lower, upper)).toEqual(merged)
})

// The product's defaults hold false for telemedicine and `recommendations`, so true must come from
// a layer above; `visits` is already true there.
test('a brand opens what the product closes and keeps the rest of a record', () => {
  expect(brandConfig.abilities.is_telemed_available).toBe(true)
  expect(brandConfig.abilities.is_notification_type_enabled).toMatchObject({
    recommendations: true,
    visits: true,
  })
})
