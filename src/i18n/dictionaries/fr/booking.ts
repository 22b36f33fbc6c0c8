/*
 * Gives the French wording for booking an appointment, from choosing a specialty, doctor or
 * clinic, through the schedule and pre-booking dialogs, to confirmation and adding the visit to a
 * calendar. The groups are independent constants, and the type taken from the Russian dictionary
 * keeps their keys aligned. Where a step can end in different ways, the group has a text for each
 * outcome it names, so the wording has to fit that exact outcome.
 */
import type {booking as ru} from '../ru/booking'

/**
 * The price label adds no currency, so {{value}} has to bring its own: "50 €" gives "Prix : 50 €".
 * In emptySlots, text covers a date without free slots and suggests another date, whereas
 * noVisitKinds covers a doctor booked through an operator, where another date would not help.
 * CustomCheckDialog differs by weight: notification is acknowledged, readAndAccept asks for
 * consent, and forbidden offers just a close button. guestRequest says that an operator will still
 * call, so it must not read as a confirmed booking like default does.
 */
export const booking: typeof ru = {
  NewVisitMenu: {
    choices: {
      specs: 'Choisissez une spécialité',
      doctors: 'Trouvez un médecin par son nom',
      clinics: 'Choisissez une clinique',
      online: 'Consultation en ligne sans sortir de chez vous',
      favorite: 'Médecins favoris',
    },
  },
  Doctors: {
    searchInputPlaceholder: 'Rechercher un médecin',
    otherDoctors: 'Autres médecins',
  },
  DoctorsFilter: {
    title: 'Filtre',
    withTimeSlotsOnly: 'Uniquement avec des créneaux libres',
    favoriteOnly: 'Favoris uniquement',
    search: 'Rechercher',
    reset: 'Réinitialiser',
  },
  DoctorSchedule: {
    selectVisitKinds: {
      title: 'Précisez le type de rendez-vous',
      selectButton: 'Choisir',
      price: 'Prix : {{value}}',
    },
    emptySlots: {
      text: "Malheureusement, ce médecin n'a aucun créneau libre à la date choisie. Choisissez une autre date ou laissez-nous vos coordonnées : nous vous rappellerons pour vous proposer d'autres possibilités.",
      noVisitKinds:
        "Ce médecin reçoit uniquement sur rendez-vous pris auprès d'un opérateur. Laissez-nous vos coordonnées et nous vous rappellerons",
      button: 'Envoyer une demande',
    },
  },
  Schedule: {
    noTime: {
      forDate: "Aucun médecin n'est disponible à la date choisie",
      forSearch: 'Aucun médecin disponible ne correspond à votre recherche',
      forDoctor: "Le médecin n'a pas encore de planning",
    },
  },
  VisitKinds: {
    routeName: 'Types de rendez-vous',
  },
  CustomCheckDialog: {
    notification: {
      title: 'À noter',
      button: "J'ai compris",
    },
    readAndAccept: {
      title: 'À noter',
      confirmText: 'Accepter',
      button: 'Accepter et prendre rendez-vous',
    },
    forbidden: {
      title: 'Rendez-vous impossible',
      button: 'Fermer',
    },
    ageMismatch:
      "Votre profil ne correspond pas à la tranche d'âge.\n\nVous pouvez changer de profil sur l'écran d'accueil en touchant l'avatar à côté de votre nom, en haut de l'écran.",
  },
  ConfirmVisit: {
    reason: 'Motif de la consultation',
    representative: 'Je suis un représentant',
    aboutService: 'À propos de la prestation',
    makeAppointment: 'Prendre rendez-vous',
    makeAppointmentRequestToEmail: 'Envoyer la demande',
    backFromError: "Revenir au choix de l'horaire",
    PatientDoesNotFitAgeGroup: 'Ce médecin ne reçoit pas les patients de cet âge',
  },
  VisitSuccess: {
    result: {
      default: 'Votre rendez-vous\nest enregistré !',
      withPayment: 'La consultation a été payée avec succès ! Votre rendez-vous est validé.',
      guestRequest:
        'La demande est envoyée. Un opérateur vous appellera pour confirmer le rendez-vous.',
      continueAppointment: 'Prendre un autre rendez-vous',
      addCalendarEvent: 'Ajouter au calendrier',
      calendarAlertTitle: 'Calendrier',
      addCalendarEventSuccess: "L'événement a été ajouté à votre calendrier.",
      calendarNoCalendarError:
        "Aucun calendrier modifiable n'a été trouvé pour ajouter l'événement.",
      calendarPermissionDenied:
        "L'accès au calendrier est refusé. Autorisez-le dans les paramètres.",
    },
  },
}
