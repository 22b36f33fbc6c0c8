/*
 * Holds the specialities and derives from each the kinds of visit that can be booked, with their
 * prices and ids. `doctors.ts` draws doctors by `share` and offers the kinds in its schedules,
 * while `history.ts` uses them for referrals. Both compare speciality ids with fixed numbers, so
 * an id must keep its meaning.
 */
import type {VisitKind} from '@/api/schema'

/** `icon` is one of the icon set's drawings, `price` that of a first visit in roubles. */
export type Speciality = {
  /**
   * Used as a prefix for kind ids and stored with each doctor as `specializationId`.
   */
  id: number
  name: string
  shortDescription: string
  icon: string
  price: number
  /** how many of a hundred doctors have it */
  share: number
  /**
   * Passed on to each kind of visit except the online one, which has its own advice.
   */
  beforeExamDescription?: string
}

/**
 * The shares add up to 100. The last two are cabinets: a share of 0 keeps them out of the draw for
 * doctors, and `history.ts` takes any id above 15 for a cabinet. The first entry is also the
 * fallback there for an unknown id.
 */
export const specialities: Speciality[] = [
  {
    id: 1,
    name: 'Терапевт',
    shortDescription: 'Первый приём, диагностика и план лечения',
    icon: 'stethoscope',
    price: 2400,
    share: 20,
  },
  {
    id: 2,
    name: 'Педиатр',
    shortDescription: 'Здоровье детей от рождения до 18 лет',
    icon: 'baby-face-outline',
    price: 2600,
    share: 14,
  },
  {
    id: 3,
    name: 'Кардиолог',
    shortDescription: 'Сердце, сосуды и давление',
    icon: 'heart-pulse',
    price: 3200,
    share: 7,
    beforeExamDescription: 'Возьмите с собой прежние кардиограммы и список лекарств.',
  },
  {
    id: 4,
    name: 'Невролог',
    shortDescription: 'Головная боль, сон, боль в спине',
    icon: 'brain',
    price: 3000,
    share: 7,
  },
  {
    id: 5,
    name: 'Офтальмолог',
    shortDescription: 'Проверка зрения и подбор очков',
    icon: 'eye-outline',
    price: 2800,
    share: 6,
    beforeExamDescription: 'Снимите контактные линзы за день до приёма.',
  },
  {
    id: 6,
    name: 'Оториноларинголог',
    shortDescription: 'Ухо, горло и нос',
    icon: 'ear-hearing',
    price: 2700,
    share: 7,
  },
  {
    id: 7,
    name: 'Дерматолог',
    shortDescription: 'Кожа, волосы и ногти, осмотр родинок',
    icon: 'hand-back-right-outline',
    price: 2900,
    share: 5,
  },
  {
    id: 8,
    name: 'Гинеколог',
    shortDescription: 'Женское здоровье и ведение беременности',
    icon: 'human-female',
    price: 3100,
    share: 7,
  },
  {
    id: 9,
    name: 'Уролог',
    shortDescription: 'Почки и мочевыводящие пути',
    icon: 'water-outline',
    price: 3000,
    share: 4,
  },
  {
    id: 10,
    name: 'Эндокринолог',
    shortDescription: 'Гормоны, щитовидная железа, диабет',
    icon: 'dna',
    price: 3000,
    share: 5,
  },
  {
    id: 11,
    name: 'Гастроэнтеролог',
    shortDescription: 'Желудок, печень и кишечник',
    icon: 'stomach',
    price: 3100,
    share: 4,
    beforeExamDescription: 'Приходите натощак: врач может сразу сделать УЗИ.',
  },
  {
    id: 12,
    name: 'Травматолог-ортопед',
    shortDescription: 'Суставы, осанка и травмы',
    icon: 'bone',
    price: 2900,
    share: 5,
  },
  {
    id: 13,
    name: 'Хирург',
    shortDescription: 'Осмотр и небольшие операции без госпитализации',
    icon: 'bandage',
    price: 3300,
    share: 4,
  },
  {
    id: 14,
    name: 'Стоматолог',
    shortDescription: 'Лечение и чистка зубов',
    icon: 'tooth-outline',
    price: 3500,
    share: 3,
  },
  {
    id: 15,
    name: 'Психотерапевт',
    shortDescription: 'Тревога, выгорание, трудные решения',
    icon: 'head-heart-outline',
    price: 4200,
    share: 2,
  },
  {
    id: 16,
    name: 'Ультразвуковая диагностика',
    shortDescription: 'УЗИ органов, сосудов и суставов',
    icon: 'radiology-box-outline',
    price: 2200,
    share: 0,
    beforeExamDescription: 'За шесть часов до исследования ничего не ешьте.',
  },
  {
    id: 17,
    name: 'Процедурный кабинет',
    shortDescription: 'Анализы, уколы и капельницы',
    icon: 'test-tube',
    price: 600,
    share: 0,
    beforeExamDescription: 'Кровь сдают натощак, лучше до десяти утра.',
  },
]

/** What can be booked with a speciality. The ids of its kinds begin with the speciality's own. */
export function visitKindsOf({id, name, price, beforeExamDescription}: Speciality) {
  // Speciality 3 gives the ids 31 to 34. `number` has to stay a single digit, or the ids would run
  // into those of another speciality. `more` is spread last, so it can replace the price, the
  // length or the advice.
  const kind = (number: number, webName: string, more: Partial<VisitKind>): VisitKind => ({
    id: id * 10 + number,
    name: `${webName} (${name.toLowerCase()})`,
    webName,
    isOnline: false,
    duration: 30,
    price,
    specializationId: id,
    specializationName: name,
    beforeExamDescription,
    ...more,
  })
  // For a price of 2400 a repeated visit costs 1900: 80 percent, rounded to whole hundreds (19.2
  // becomes 19). A long one costs 3900 and an online one 1900. `service` shares number 1 with
  // `first`, which works as long as a schedule offers only one of them. It also sets the plain
  // name, since the usual pattern would repeat it in brackets.
  return {
    first: kind(1, 'Первичный приём', {
      isDefaultWeb: true,
      isDefault: true,
      description: 'Врач расспросит о самочувствии, осмотрит и составит план обследования.',
    }),
    repeated: kind(2, 'Повторный приём', {
      price: Math.round(price * 0.008) * 100,
      description: 'Приём у того же врача в течение месяца после первого.',
    }),
    long: kind(3, 'Расширенный приём', {
      price: price + 1500,
      duration: 60,
      description: 'Час с врачом: для сложных случаев и второго мнения.',
    }),
    online: kind(4, 'Онлайн-консультация', {
      isOnline: true,
      price: price - 500,
      beforeExamDescription: 'Проверьте камеру и микрофон за пять минут до начала.',
      description: 'Видеозвонок в приложении. Заключение появится в медицинской карте.',
    }),
    service: kind(1, name, {name, isDefaultWeb: true, isDefault: true}),
  }
}
