/*
 * Writes the chat histories between a patient and a doctor or operator. Each builder takes the two
 * ids, and `write` turns its short lines into wire messages whose times are counted back from the
 * moment of the call, so a history looks equally recent whenever it is built. Some builders return
 * bare messages, others a `Conversation` that also carries the files its messages mention.
 */
import {randomUUID} from 'node:crypto'
import {readFileSync} from 'node:fs'
import path from 'node:path'
import type {MessageType, WireMessage} from '@/chat/wire'
import type {ChatFile} from '../chat/records'
import {clinicPhoto} from '../drawings/clinicPhotos'
import {toPng} from '../drawings/png'
import {MINUTE} from '../time'
import {pick} from './chance'

type Conversation = {
  /**
   * Oldest first, as `write` makes them.
   */
  messages: WireMessage[]
  /**
   * Pairs of a key and a file. The key has to agree with the message that mentions the file, or
   * the file can't be matched to it.
   */
  files: [string, ChatFile][]
  /** how many of the last ones the patient hasn't seen */
  unread?: number
}
/**
 * Without a third item the line is plain text.
 */
type Line = [who: 'patient' | 'doctor', content: string, messageType?: MessageType]

/** Lines with some minutes between them, the last one `minutesAgo`. */
function write(patient: number, doctor: number, lines: Line[], minutesAgo: number, step = 3) {
  const end = Date.now() - minutesAgo * MINUTE
  return lines.map(([who, content, messageType = 'text'], index): WireMessage => {
    // The sender is `userId` and the receiver `contactId`, so the two ids swap places with each
    // change of speaker.
    const [userId, contactId] = who === 'patient' ? [patient, doctor] : [doctor, patient]
    // Counts back from the last line: six lines, three minutes apart and ending 6 minutes ago,
    // start 21 minutes ago.
    const cdate = new Date(end - (lines.length - 1 - index) * step * MINUTE).toISOString()
    return {_id: randomUUID(), userId, contactId, content, messageType, status: 1, cdate}
  })
}

/**
 * Takes the same two ids as the other builders, though it needs neither, so it can be used in
 * their place.
 */
export const nothingYet = (_patient: number, _other: number): Conversation => ({
  messages: [],
  files: [],
})

const WELCOME: Line = [
  'doctor',
  'Здравствуйте! Пишите сюда о записи, справках и счетах: мы ответим в течение часа.',
]

/** How the operators begin. */
export const welcome = (patient: number, operator: number) =>
  write(patient, operator, [WELCOME], 7300)

/**
 * The last line is 7300 minutes old, a little over five days, and the welcome came six minutes
 * before it.
 */
export const askedForPaper = (patient: number, operator: number) =>
  write(
    patient,
    operator,
    [
      WELCOME,
      ['patient', 'Добрый день! Нужна справка для бассейна.'],
      ['doctor', 'Справка готова, она в вашей медицинской карте.'],
    ],
    7300,
  )

/**
 * The one unread message is the last line, the doctor's invitation to connect. The notice before
 * it carries JSON, while the one in `everyKind` is plain text, so a reader meets both forms.
 */
export const aboutTheVisit = (patient: number, doctor: number): Conversation => ({
  messages: write(
    patient,
    doctor,
    [
      ['patient', 'Здравствуйте! Третий день болит горло, температура 37,4.'],
      ['doctor', 'Добрый день! Кашель или насморк есть?'],
      ['patient', 'Небольшой насморк, кашля нет.'],
      ['doctor', 'Хорошо. Больше пейте и полощите горло. На приёме посмотрим вместе.'],
      ['doctor', JSON.stringify({message: 'Консультация началась'}), 'notify'],
      ['doctor', 'Я на связи. Подключайтесь, когда будете готовы.'],
    ],
    6,
  ),
  files: [],
  unread: 1,
})

const QUESTIONS = [
  'Давление утром 128/82, вечером 134/85.',
  'Забыла принять таблетку вчера. Принять две сегодня?',
  'Можно ли сдвинуть приём лекарства на час?',
  'Спала хорошо, голова не болит.',
  'После прогулки пульс 96, через десять минут 74.',
  'Купила то, что вы посоветовали.',
]
const ANSWERS = [
  'Хорошо, продолжайте вести дневник.',
  'Нет, просто примите следующую вовремя.',
  'Можно, но старайтесь придерживаться одного времени.',
  'Отлично! Так и держим.',
  'Это нормально. Гуляйте каждый день.',
  'Если поднимется выше 150, сразу напишите мне.',
]

/** As long as a doctor and a patient can write to each other over the years. */
export const yearsOfNotes = (patient: number, doctor: number): Conversation => ({
  messages: write(
    patient,
    doctor,
    Array.from({length: 2000}, (_, index) =>
      index % 2 ? ['doctor', pick(ANSWERS, index, 70)] : ['patient', pick(QUESTIONS, index, 71)],
    ),
    90,
    700,
  ),
  files: [],
})

/** One message of each kind that the app can meet. */
export function everyKind(patient: number, doctor: number): Conversation {
  // Read at once and not on demand, because the message has to state the film's length. A missing
  // film makes the whole builder throw.
  const film = readFileSync(path.join(__dirname, 'breathing.webm'))
  const sent = Date.now() - 3000 * MINUTE
  // The last two parts are width and height for an image; for a video or document they are the
  // size in bytes and the name.
  const photo = `${sent}$${doctor}$1200$800`
  const video = `${sent}$${doctor}$${film.length}$breathing.webm`
  const note = Buffer.from('Натощак: за восемь часов до анализа ничего не ешьте.\n')
  // The size is taken from the buffer because Cyrillic letters fill two bytes each. The name is
  // encoded in the message, while the file's key below is the decoded text.
  const document = `${sent}$${doctor}$${note.length}$${encodeURIComponent('Памятка к анализам.txt')}`
  const readFilm = async () => new Uint8Array(film)

  const messages = write(
    patient,
    doctor,
    [
      ['doctor', 'Посмотрите памятку: https://clinic.example/faq'],
      ['doctor', document, 'file'],
      ['doctor', 'Если станет хуже, звоните: +7 495 000-01-01. Приём 12.05.2030 остаётся в силе.'],
      ['doctor', photo, 'image'],
      ['patient', 'Спасибо, это вход в клинику?'],
      ['doctor', video, 'video'],
      ['patient', 'Удалённое сообщение'],
      ['doctor', JSON.stringify({visitId: 77, name: 'consultation.webm'}), 'video_conference'],
      ['doctor', 'Запись консультации сохранена.', 'notify'],
    ],
    2900,
  )
  // Finds the patient's line by position, so a line added above it would move the mark to the
  // wrong message.
  const deleted = messages[6]
  if (deleted) Object.assign(deleted, {content: 'Сообщение удалено', isRevoke: true})
  return {
    messages,
    files: [
      [photo, {type: 'image/png', read: () => toPng(clinicPhoto(1, 0), 1200)}],
      [video, {type: 'video/webm', read: readFilm}],
      ['77/consultation.webm', {type: 'video/webm', read: readFilm}],
      [
        decodeURIComponent(document),
        {type: 'text/plain; charset=utf-8', read: async () => new Uint8Array(note)},
      ],
    ],
  }
}
