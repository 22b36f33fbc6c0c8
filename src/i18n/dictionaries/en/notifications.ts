/*
 * Supplies the English texts for the notification list, the groups it can be narrowed to and the
 * buttons on a notification.
 */
import type {notifications as ru} from '../ru/notifications'

/**
 * Group names repeat the words of the medical card screens, "Prescriptions" and "Directions" among
 * them, so that patients recognise them; change both together.
 */
export const notifications: typeof ru = {
  Notifications: {
    routeName: 'Notifications',
    search: 'Search notifications',
    emptyListText: 'No notifications yet.',
    readAllConfirm: 'Mark all notifications as read?',
    readAllSuccess: 'All notifications marked as read',
  },
  notificationGroups: {
    all: 'All',
    online: 'Online',
    mmk: 'Medical card',
    visits: 'Visits',
    recommendations: 'Recommendations',
    assignments: 'Prescriptions',
    directions: 'Directions',
    other: 'Other',
  },
  notificationActions: {
    came: 'I came in',
    details: 'Learn more',
    goToChats: 'Open chat',
    newInvoice: 'Go to the bill',
    pay: 'Pay',
  },
  PushDetails: {
    title: 'Notification',
  },
}
