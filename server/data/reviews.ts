import type {DoctorReviewRecord, Schedule} from '../records'
import {dayFromNow} from '../time'
import {chance, pick} from './chance'

const TEXTS: Record<number, string[]> = {
  5: [
    'Очень внимательный врач. Всё объяснил простыми словами, ответил на каждый вопрос.',
    'Приём начался вовремя, никакой спешки. Лечение помогло уже через неделю.',
    'Спасибо! Наконец-то поняла, что со мной и что делать дальше. Врач расписал план по дням, предупредил, чего ждать от лекарств, и сам напомнил, когда прийти на повторный приём. Теперь вся семья ходит только сюда.',
    'Лучший специалист из всех, у кого я была.',
    '',
  ],
  4: [
    'Врач хороший, но пришлось подождать минут двадцать.',
    'Всё понравилось, только кабинет трудно найти.',
    'Грамотно и по делу. Хотелось бы чуть больше внимания.',
  ],
  3: ['Обычный приём, ничего особенного.', 'Назначил много анализов, половина не пригодилась.'],
  2: ['Ожидал большего: осмотр занял пять минут.'],
  1: ['Приём перенесли без предупреждения.'],
}

/** Newest first. Two doctors of three have reviews. */
export const reviews = (schedules: Schedule[]): DoctorReviewRecord[] =>
  [...new Set(schedules.map(({doctor}) => doctor.id))]
    .flatMap(doctorId => {
      const count = doctorId === 1 ? 57 : Math.max(0, Math.floor(chance(doctorId, 30) * 36) - 12)
      return Array.from({length: doctorId ? count : 0}, (_, index) => review(doctorId, index))
    })
    .sort((a, b) => b.date.localeCompare(a.date))

function review(doctorId: number, index: number): DoctorReviewRecord {
  // Most marks are high, and those of a good doctor higher still.
  const quality = 4 + chance(doctorId, 34) * 6
  const rating = 5 - Math.floor(chance(doctorId, index, 31) ** quality * 5)
  return {
    id: doctorId * 100 + index,
    doctorId,
    rating,
    date: dayFromNow(-1 - Math.floor(chance(doctorId, index, 32) * 700), 12).toISOString(),
    text: pick(TEXTS[rating] ?? [], doctorId, index, 33),
  }
}
