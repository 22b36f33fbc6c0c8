/*
 * Checks the two pure functions behind the countdown against a fixed moment, so no clock has to be
 * faked.
 */
import {getConferenceEnd, getSecondsLeft} from './useConferenceTimeLeft'

const now = Date.parse('2030-05-15T12:00:00Z')
/**
 * The sources disagree on purpose, so each result tells which one was used: 2:05 makes 125
 * seconds, timeToEnd makes 90, and the date below makes 600. Running, the timer has lost 500 ms
 * since it was received: 89.5 becomes 89.
 */
const timer = {timeToEnd: 90_000, receivedAt: now - 500, paused: false, minutes: 2, seconds: 5}
const data = {id: 1, userId: 1, contactId: 2, finishDate: '2030-05-15T12:10:00Z'}

test.each([
  ['runs', {timer, data}, 89],
  ['is paused', {timer: {...timer, paused: true}, data}, 125],
  [
    'is paused, and only the whole is known',
    {timer: {...timer, paused: true, minutes: null}, data},
    90,
  ],
  ['should have ended', {timer: {...timer, timeToEnd: 0}, data}, undefined],
  ['has an end but no timer', {timer: null, data}, 600],
  ['had its end', {timer: null, data: {...data, finishDate: '2030-05-15T11:59:00Z'}}, undefined],
])('the time left of a consultation that %s', (_state, conference, seconds) => {
  expect(getSecondsLeft({state: 'ACTIVE', ...conference}, now)).toBe(seconds)
})

test.each([
  ['its timer', {timer, data}, '2030-05-15T12:01:29.500Z'],
  [
    'its date while the timer stands still',
    {timer: {...timer, paused: true}, data},
    '2030-05-15T12:10:00.000Z',
  ],
  [
    'nothing when the date makes no sense',
    {timer: null, data: {...data, finishDate: 'soon'}},
    undefined,
  ],
])('the video service learns the end from %s', (_source, conference, end) => {
  // For the running timer: 500 ms before noon plus 90 seconds is 12:01:29.500.
  expect(getConferenceEnd({state: 'ACTIVE', ...conference})).toBe(end)
})
