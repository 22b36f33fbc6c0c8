/*
 * Pins down how removeDuplicates merges records with the same id, in both their order and their
 * content.
 */
import {removeDuplicates} from './useTopDoctors'

test('a doctor keeps the place of the first record and what the last one says', () => {
  const doctors = [
    {id: 1, specializationInfo: 'Surgeon'},
    {id: 2},
    {id: 1, specializationInfo: undefined},
  ]
  // toEqual treats an undefined property like a missing one, so what this rules out is that
  // 'Surgeon' survives from the first record.
  expect(removeDuplicates(doctors)).toEqual([{id: 1, specializationInfo: undefined}, {id: 2}])
})
