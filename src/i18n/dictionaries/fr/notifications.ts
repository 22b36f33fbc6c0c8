import type {notifications as ru} from '../ru/notifications'

export const notifications: typeof ru = {
  Notifications: {
    emptyListText: 'Empty list text',
    readAllConfirm: 'Mark all notifications as read?',
    readAllSuccess: 'All notifications marked as read',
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
