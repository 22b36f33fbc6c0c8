/*
 * Feeds getDirectionState with small directions and a fixed day, so the results don't depend on
 * the clock.
 */
import type {Direction} from '@/api/schema'
import {getDirectionState} from './directionState'

const today = '2030-05-02'
const option = {plSubjId: 1, doctor: {id: 1}}
/**
 * Gives two options: the group of clinic 5 has no entries and adds nothing, that of clinic 6 adds
 * both of its own.
 */
const bookable = {plSubjClinic: [{clinicId: 5}, {clinicId: 6, plSubj: [option, {plSubjId: 2}]}]}
const answers = (...planningIds: (number | null | undefined)[]) => ({
  dirAnswList: planningIds.map(planningId => ({planningId})),
})

// Each case lists only the fields it is about, as toMatchObject ignores the rest. The two end
// dates lie around the start of today: midnight of the 2nd is still the same day, one second
// earlier is the day before.
test.each<[string, Omit<Direction, 'id'>, object]>([
  [
    'offers booking while one answer is open, though another is booked',
    {...bookable, ...answers(120, null)},
    {optionsCount: 2, visitId: undefined, isAvailableForNewVisit: true},
  ],
  [
    'leads to the latest visit when all are booked, wherever it stands',
    {...bookable, ...answers(135, 120)},
    {visitId: 135, isAvailableForNewVisit: false},
  ],
  [
    'is neither booked nor open without answers',
    bookable,
    {visitId: undefined, isAvailableForNewVisit: false},
  ],
  [
    'can be booked on its last day',
    {...bookable, ...answers(0), endDate: '20300502000000'},
    {isOverdue: false, isAvailableForNewVisit: true},
  ],
  [
    'has expired the day after',
    {...bookable, ...answers(undefined), endDate: '20300501235959'},
    {isOverdue: true, isAvailableForNewVisit: false},
  ],
  [
    'can’t be booked with nobody to see',
    {...answers(null), plSubjClinic: [{clinicId: 5}]},
    {optionsCount: 0, isAvailableForNewVisit: false},
  ],
])('a direction %s', (_, direction, state) => {
  expect(getDirectionState({id: 1, ...direction}, today)).toMatchObject(state)
})
