/*
 * Gives the French texts for the notification list, its filter groups, the action buttons and the
 * detail screen, with keys set by the Russian dictionary.
 */
import type {notifications as ru} from '../ru/notifications'

/**
 * "Toutes" is feminine plural because it refers to notifications, so a masculine form would not
 * agree. The action labels say what the button does, such as "Voir la facture" for newInvoice,
 * rather than naming the event. came is phrased in the first person, as the patient's own
 * statement.
 */
export const notifications: typeof ru = {
  Notifications: {
    routeName: 'Notifications',
    search: 'Rechercher dans les notifications',
    emptyListText: 'Aucune notification pour le moment.',
    readAllConfirm: 'Marquer toutes les notifications comme lues ?',
    readAllSuccess: 'Toutes les notifications sont marquées comme lues',
  },
  notificationGroups: {
    all: 'Toutes',
    online: 'En ligne',
    mmk: 'Dossier médical',
    visits: 'Rendez-vous',
    recommendations: 'Recommandations',
    assignments: 'Prescriptions',
    directions: "Lettres d'orientation",
    other: 'Autres',
  },
  notificationActions: {
    came: 'Je suis là',
    details: 'En savoir plus',
    goToChats: 'Ouvrir la messagerie',
    newInvoice: 'Voir la facture',
    pay: 'Payer',
  },
  PushDetails: {
    title: 'Notification',
  },
}
