import dayjs from 'dayjs'
import type {UserInfo} from '@/api/schema'
import type {PlainTranslationKey, Translate} from '@/i18n'
import type {VisitRemarks} from '@/store'
import {parseDate} from '@/utils/parseDate'
import {toFullName} from '@/utils/text'

export interface VisitRemarksForm extends VisitRemarks {
  /** the reason while it is being written */
  _reason: string
}

interface Circumstances {
  /** when the patient accepted the clinic's text */
  acceptedAt?: Date
  /** Without the patient's record the comment doesn't mention an insurance policy. */
  record?: UserInfo
}

/** What the clinic is told with a booking. The labels are for its staff, who read Russian. */
export function writeVisitComment(
  {reason, isAnotherPatient, birthDate, ...name}: VisitRemarks,
  {acceptedAt, record}: Circumstances,
  t: Translate<PlainTranslationKey>,
): string {
  const lines: string[] = []
  if (reason) lines.push('', `Причина обращения: ${reason}`)
  if (isAnotherPatient) {
    lines.push(
      '',
      `${t('ConfirmVisit.representative')}:`,
      `ФИО: ${toFullName(name)}`,
      `Дата рождения: ${birthDate}`,
    )
  }
  if (acceptedAt) {
    const time = dayjs(acceptedAt).format('YYYY.MM.DD HH:mm')
    lines.push(`${t('CustomCheckDialog.readAndAccept.confirmText')} ${time}`)
  }
  if (record) lines.push(describePolicy(record))

  // The clinic's system knows no other line breaks than these.
  return lines.join('\n').replace(/^\n/, '').replace(/\r?\n/g, '\r\n')
}

function describePolicy({dmsName, dmsNumber, dmsEndDate}: UserInfo): string {
  if (!dmsNumber) return 'ДМС полис: нет'
  const policy = [dmsName, dmsNumber].filter(Boolean).join(', ')
  const end = parseDate(dmsEndDate)?.format('DD.MM.YYYY')
  return `ДМС полис: ${policy}${end ? ` до ${end}` : ''}`
}
