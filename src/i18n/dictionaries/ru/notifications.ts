/**
 * Holds the Russian texts for the notification list, its groups, the action buttons and the
 * details screen. In `notificationGroups`, `all` labels the unfiltered view and `other` the
 * remainder, next to the topic groups. The action labels name what a tap does, so `newInvoice`
 * reads as going to the invoice while `pay` reads as paying. `readAllConfirm` is the question
 * asked beforehand and `readAllSuccess` the message afterwards.
 */
export const notifications = {
  Notifications: {
    routeName: 'Уведомления',
    search: 'Поиск по уведомлениям',
    emptyListText: 'Уведомлений пока нет.',
    readAllConfirm: 'Отметить все уведомления прочитанными?',
    readAllSuccess: 'Все уведомления отмечены прочитанными',
  },
  notificationGroups: {
    all: 'Все',
    online: 'Онлайн',
    mmk: 'Медкарта',
    visits: 'Приемы',
    recommendations: 'Рекомендации',
    assignments: 'Назначения',
    directions: 'Направления',
    other: 'Прочее',
  },
  notificationActions: {
    came: 'Я пришел',
    details: 'Подробнее',
    goToChats: 'Открыть чат',
    newInvoice: 'Перейти к счёту',
    pay: 'Оплатить',
  },
  PushDetails: {
    title: 'Уведомление',
  },
}
