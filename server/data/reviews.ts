/*
 * Makes up reviews for the doctors found in the schedules. For each doctor, `stars` draws a mark
 * and a date, the results are sorted, and the newest of each mark receive a text. The lists are
 * then joined and sorted once more, because each was in order only by itself. A doctor with
 * several rows is counted once.
 */
import type {DoctorReviewRecord, Schedule} from '../records'
import {dayFromNow} from '../time'
import {chance} from './chance'

const TEXTS: Record<number, string[]> = {
  5: [
    'Очень внимательный врач. Всё объяснил простыми словами, ответил на каждый вопрос.',
    'Приём начался вовремя, никакой спешки. Лечение помогло уже через неделю.',
    'Спасибо! Наконец-то поняла, что со мной и что делать дальше. Врач расписал план по дням, предупредил, чего ждать от лекарств, и сам напомнил, когда прийти на повторный приём. Теперь вся семья ходит только сюда.',
    'Лучший специалист из всех, у кого я была.',
    'Ребёнок не боялся ни минуты, а это дорогого стоит.',
    'Внимательно прочитал старые анализы и отменил два лишних лекарства.',
    'Записалась утром, приняли в тот же день. Спасибо за заботу!',
    'Спокойный и очень знающий врач. Ответил и на вопросы, которые я забыла задать.',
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
  [...new Set(schedules.map(({doctor}) => doctor.id))].flatMap(reviewsOf).sort(newestFirst)

/**
 * ISO strings in UTC sort as text in the order of time, so no dates need parsing.
 */
const newestFirst = (a: DoctorReviewRecord, b: DoctorReviewRecord) => b.date.localeCompare(a.date)

/** The newest have words, and no two the same; of the others only the stars were given. */
function reviewsOf(doctorId: number) {
  // Id 0 belongs to cabinets, which get no reviews.
  if (!doctorId) return []
  // Taking 12 away leaves many doctors with none: a draw of 0.5 gives 18 - 12 = 6, and one of 0.3
  // gives 10 - 12, raised to 0. Counts must stay under 100, or the ids made in `stars` would run
  // into those of the next doctor.
  const count = doctorId === 1 ? 57 : Math.max(0, Math.floor(chance(doctorId, 30) * 36) - 12)
  // How many reviews of each mark have been passed so far. It only means "newest" because the sort
  // runs before the map.
  const seen: Record<number, number> = {}
  return Array.from({length: count}, (_, index) => stars(doctorId, index))
    .sort(newestFirst)
    .map(review => {
      const texts = TEXTS[review.rating] ?? []
      const place = seen[review.rating] ?? 0
      seen[review.rating] = place + 1
      // The doctor's id shifts the starting point: doctor 10 takes five-star texts 2, 3 and so on
      // to 7, then 0 and 1. `place` stays below the length, so no text comes up twice.
      return place < texts.length
        ? {...review, text: texts[(doctorId + place) % texts.length] ?? ''}
        : review
    })
}

function stars(doctorId: number, index: number): DoctorReviewRecord {
  // Most marks are high, and those of a good doctor higher still.
  const quality = 4 + chance(doctorId, 34) * 6
  // A higher power pulls the draw towards 0 and the mark towards 5. With a draw of 0.9, power 4
  // gives 0.656 * 5, floored to 3, so 2 stars; power 10 gives 0.349 * 5, floored to 1, so 4 stars.
  const rating = 5 - Math.floor(chance(doctorId, index, 31) ** quality * 5)
  return {
    id: doctorId * 100 + index,
    doctorId,
    rating,
    date: dayFromNow(-1 - Math.floor(chance(doctorId, index, 32) * 700), 12).toISOString(),
    text: '',
  }
}
