import {translate} from '@/i18n'
import {storage} from '@/storage/storage'
import {writeVisitComment} from './visitComment'

const noRemarks = {
  reason: '',
  isAnotherPatient: false,
  lastName: '',
  firstName: '',
  middleName: '',
  birthDate: '',
}
const misha = {
  isAnotherPatient: true,
  lastName: 'Petrov',
  firstName: 'Misha',
  middleName: '',
  birthDate: '03.09.2018',
}
const insured = {dmsName: 'North', dmsNumber: '4410', dmsEndDate: '20271231000000'}
const acceptedAt = new Date(2030, 4, 2, 9, 5)

const represented = ['I am a representative:', 'ФИО: Petrov Misha', 'Дата рождения: 03.09.2018']

test.each([
  ['nothing was added', {}, {record: {}}, ['ДМС полис: нет']],
  ['the record is unknown', {reason: 'Cough'}, {}, ['Причина обращения: Cough']],
  [
    'the policy has no end',
    {},
    {record: {...insured, dmsEndDate: undefined}},
    ['ДМС полис: North, 4410'],
  ],
  ['there is no reason', misha, {record: {}}, [...represented, 'ДМС полис: нет']],
  [
    'there is everything',
    {...misha, reason: 'Cough\nand fever'},
    {record: insured, acceptedAt},
    [
      'Причина обращения: Cough',
      'and fever',
      '',
      ...represented,
      'Agree 2030.05.02 09:05',
      'ДМС полис: North, 4410 до 31.12.2027',
    ],
  ],
])('the comment when %s', (_, remarks, circumstances, lines) => {
  storage.set('app_language_code', 'en')
  const comment = writeVisitComment({...noRemarks, ...remarks}, circumstances, translate)
  expect(comment.split('\r\n')).toEqual(lines)
})
