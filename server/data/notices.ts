import type {NotificationItem} from '@/api/schema'
import {nextId} from '../ids'
import type {BookedVisit, Invoice, MedicalRecord} from '../records'
import {addMinutes, DAY, inWords, MINUTE, toMoment} from '../time'

type Subjects = {
  online: BookedVisit
  next: BookedVisit
  record?: MedicalRecord
  invoice?: Invoice
}

/** One notification of every type, newest first. The first six are unread. */
export function notices({online, next, record, invoice}: Subjects): NotificationItem[] {
  const about = {
    online: {
      recordId: online.id,
      clinicId: online.schedule.doctor.clinicId,
      params: {doctorUserId: 5000 + online.schedule.doctor.id},
    },
    next: {recordId: next.id, clinicId: next.schedule.doctor.clinicId},
    record: {
      recordId: record?.id,
      clinicId: record?.clinicId,
      doctorId: record?.schedule?.doctor.id,
    },
    invoice: {recordId: invoice?.id, clinicId: invoice?.clinicId},
  }
  const nextAt = inWords(next.start)

  const texts: [
    minutesAgo: number,
    type: string,
    subject: string,
    body: string,
    object?: object,
  ][] = [
    [
      7,
      'OnlineConsultation',
      'Врач ждёт вас на связи',
      `${online.schedule.doctor.plSubjName} начал онлайн-консультацию. Откройте чат, чтобы присоединиться.`,
      about.online,
    ],
    [
      50,
      'NewVisit',
      'Вы записаны на приём',
      `${next.schedule.doctor.plSubjName}, ${nextAt}`,
      about.next,
    ],
    [
      190,
      'NewInvoice',
      'Новый счёт',
      `Выставлен счёт № ${invoice?.number}. Его можно оплатить в приложении.`,
      about.invoice,
    ],
    [
      600,
      'PushNewsletter',
      'Пора сделать прививку',
      'Вакцина начинает действовать через две недели.\n\n[Посмотрите историю](https://clinic.example/#/app/story/1) или узнайте о [скидке на проверку сердца](https://clinic.example/#/app/promo/1).',
    ],
    [
      1500,
      'NewMmkRecord',
      'Готовы результаты анализов',
      'В медицинской карте появился общий анализ крови.',
      about.record,
    ],
    [
      1700,
      'NewRecommendations',
      'Рекомендации после приёма',
      'Врач записал для вас рекомендации. Загляните в медицинскую карту.',
      about.record,
    ],
    [
      3000,
      'NewAssignments',
      'Новое назначение',
      'Врач назначил препарат: Амоксициллин 500 мг.',
      about.record,
    ],
    [
      4300,
      'NewDirections',
      'Новое направление',
      'Вам выдано направление к кардиологу.',
      about.record,
    ],
    [
      5800,
      'VisitUpdates',
      'Приём перенесён на полчаса',
      `Новое время: ${nextAt}. Извините за неудобство.`,
      about.next,
    ],
    [
      7300,
      'ChatEvent',
      'Новое сообщение',
      'Оператор ответил вам в чате.',
      {params: {lastSenderChatId: '9001'}},
    ],
    [
      8800,
      'Questionnaire',
      'Расскажите о самочувствии',
      'Заполните короткую анкету перед приёмом.',
    ],
    [
      10200,
      'PushQuestionnaire',
      'Как прошёл приём?',
      'Ответьте на **три вопроса**: это займёт минуту.',
    ],
    [13000, 'InvoicePaid', 'Счёт оплачен', 'Спасибо! Чек отправлен на почту.', about.invoice],
    [
      16000,
      'PushImportant',
      'Изменились часы работы',
      '**Филиал на Лесной** в праздники работает с 10:00 до 16:00.\n\n- 31 декабря и 1 января закрыто\n- лаборатория открыта до 13:00',
    ],
    [
      21000,
      'VisitCancelled',
      'Приём отменён',
      'Врач заболел. Выберите, пожалуйста, другое время.',
      about.next,
    ],
    [
      26000,
      'MmkRegistration',
      'Медицинская карта создана',
      'Теперь в приложении видны ваши приёмы и анализы.',
      about.record,
    ],
    [
      (30 * DAY) / MINUTE,
      'Other',
      'Добро пожаловать!',
      'Спасибо, что выбрали нашу клинику. [Частые вопросы](https://clinic.example/faq)',
    ],
  ]
  return texts.map(([minutesAgo, type, subject, body, object], index) => ({
    id: nextId(),
    type,
    subject,
    body,
    isRead: index > 5,
    dateTime: toMoment(addMinutes(new Date(), -minutesAgo)),
    ...object,
  }))
}
