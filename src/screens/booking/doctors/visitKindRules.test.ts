/*
 * Runs a table of visit kinds through getDefaultVisitKind and compares the id of the kind it
 * picks. The rows cover the order of preference, the fallback to a kind of another type, and calls
 * that have no kinds to pick from.
 */
import type {VisitKind} from '@/api/schema'
import type {ConsultationType} from '@/config/constants'
import {getDefaultVisitKind} from './visitKindRules'

test.each<{case: string; kinds?: VisitKind[]; type?: ConsultationType; id?: number}>([
  {
    case: "the website's default before the desk's",
    kinds: [
      {id: 1, isDefault: true},
      {id: 2, isDefaultWeb: true},
    ],
    id: 2,
  },
  {
    case: 'a plain kind of the wanted type before a default of the other',
    kinds: [{id: 1, isOnline: true, isDefaultWeb: true}, {id: 2}],
    type: 'Offline',
    id: 2,
  },
  {
    case: 'the first one when none has the wanted type',
    kinds: [{id: 1, isOnline: true}],
    type: 'Offline',
    id: 1,
  },
  {case: 'none of an empty list', kinds: []},
  {case: 'none without a list'},
])('preselects $case', ({kinds, type, id}) => {
  // Without kinds the result is undefined and so is its id, which equals the id that the last two
  // rows leave out.
  expect(getDefaultVisitKind(kinds, type)?.id).toBe(id)
})
