/*
 * Lists the promotions on offer, each with its icon, texts, last day and picture address. It is a
 * function and not a constant so that end dates are counted from the day of the call and don't run
 * out while the server keeps running.
 */
import type {PromoActionItem} from '@/api/schema'
import {dayFromNow, toDay} from '../time'

/**
 * Ids do double duty: the last step builds the picture address from them, and a notification in
 * `notices.ts` links to promotion 1 as the heart check, so that number has to stay with it.
 */
export const promoActions = (): (PromoActionItem & {icon: string})[] =>
  [
    {
      id: 1,
      icon: 'heart-pulse',
      description: 'Проверка сердца со скидкой 20\u00a0%',
      text: 'В программу входят приём кардиолога, кардиограмма и анализ крови на холестерин. Всё можно пройти за одно утро.\n\nСкидка действует во всех филиалах сети. С другими предложениями не суммируется.',
      url: 'https://clinic.example/promo/heart',
      endDate: toDay(dayFromNow(40)),
    },
    {
      id: 2,
      icon: 'tooth-outline',
      description: 'Чистка зубов в подарок к лечению',
      text: 'Вылечите два зуба и больше за месяц, и профессиональная чистка будет бесплатной.',
      endDate: toDay(dayFromNow(21)),
    },
    {
      id: 3,
      icon: 'baby-face-outline',
      description: 'Справка в сад и школу за один день',
      text: 'Педиатр, все нужные специалисты и анализы без очередей. Справку выдадим на следующий день после анализов.\n\nС собой возьмите свидетельство о рождении, полис и прививочную карту.',
      url: 'https://clinic.example/promo/school',
      endDate: toDay(dayFromNow(75)),
    },
    {
      id: 4,
      icon: 'eye-outline',
      description: 'Бесплатный подбор очков',
      text: 'Проверим зрение и выпишем рецепт бесплатно, если закажете очки в нашей оптике.',
      endDate: toDay(dayFromNow(9)),
    },
  ].map(promo => ({...promo, imageUrl: `/clinic/promoPicture?id=${promo.id}`}))
