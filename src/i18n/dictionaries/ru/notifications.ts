export const notifications = {
  Notifications: {
    emptyListText: 'Empty list text',
    readAllConfirm: 'Отметить все уведомления прочитанными?',
    readAllSuccess: 'Все уведомления отмечены прочитанными',
    routeName: 'Route name',
    search: 'Search',
  },
  notificationGroups: {
    all: 'All',
    assignments: 'Assignments',
    directions: 'Directions',
    mmk: 'Mmk',
    online: 'Online',
    other: 'Notification groups',
    recommendations: 'Recommendations',
    visits: 'Visits',
  },
  notificationActions: {
    came: 'Came',
    details: 'Details',
    goToChats: 'Go to chats',
    newInvoice: 'New invoice',
    pay: 'Pay',
  },
  PushDetails: {
    title: 'Title',
  },
}
