/*
 * Supplies the French texts for the medical record, referrals, prescriptions and the marking of
 * medicine intakes. It separates a record that does not exist yet from one that exists but has no
 * results, as the user has to act in the first case and merely wait in the second. Prescriptions
 * have their own groups for the list, the details, the entry form and the intake form, so terms
 * such as "Médicament" and "Repas" recur and should stay consistent.
 */
import type {medcard as ru} from '../ru/medcard'

export const medcard: typeof ru = {
  MedCard: {
    notCreated: {
      title: 'Dossier médical',
      subTitle: "Votre dossier n'est pas encore créé",
      text: "Présentez-vous dans un établissement de la clinique avec une pièce d'identité : l'historique de vos consultations apparaîtra ici.",
      step1: {
        default:
          'Pour accéder au dossier médical électronique, vous devez vous présenter en personne dans un établissement de la clinique.',
        phone:
          "Pour accéder à votre dossier médical, avec les résultats d'examens et de consultations, vous devez activer l'application.",
      },
      step2: {
        default: "Adressez-vous à l'accueil avec une pièce d'identité.",
        phone:
          'Appelez-nous depuis le numéro de téléphone indiqué dans votre contrat avec la clinique.',
      },
      step3: {
        default:
          "Après votre passage à la clinique, l'historique de vos consultations apparaîtra ici.",
        phone: "Vous pouvez aussi activer l'application à l'accueil lors de votre visite.",
      },
      button: {
        default: "Trouver l'établissement le plus proche",
        phone: 'Appeler',
      },
    },
    emptyScreen: {
      title: 'Votre dossier médical est créé',
      text: 'Les résultats de votre première consultation apparaîtront ici',
      makeAppointmentButton: 'Prendre rendez-vous',
    },
    review: {
      addReview: 'Évaluez la consultation',
      addReviewBtn: 'Évaluer',
      reviewed: 'Vous avez évalué la consultation',
    },
  },
  MMK: {
    noRecords: 'Aucun résultat',
  },
  RecordInfo: {
    type: 'Type de document',
    date: 'Date',
    description: 'Description',
  },
  Directions: {
    routeName: "Lettres d'orientation",
    filterAnswered: 'Afficher aussi celles déjà utilisées',
  },
  DirectionInfo: {
    routeName: "Lettre d'orientation",
    appointed: 'Adressé par',
    beginDate: 'Orientation du',
    validUntil: "Valable jusqu'au",
    answered: 'Vous avez déjà pris ce rendez-vous',
    goToVisit: 'Voir le rendez-vous',
    cant_add_visit: 'La prise de rendez-vous est impossible pour le moment.',
    no_available_planning: "Aucun créneau n'est disponible pour cette consultation.",
    overdue: "La lettre d'orientation a expiré",
  },
  Assignments: {
    routeName: 'Prescriptions',
    viewTypes: {
      journal: 'Journal',
      list: 'Liste',
      my: 'Les miennes',
      doctor: 'Du médecin',
    },
    listGroups: {
      current: 'En cours',
      future: 'À venir',
      past: 'Terminées',
    },
    appointed: 'Prescrit par\u00a0',
    days: 'jours',
    marks: {
      Done: 'Pris',
      Postponed: 'Reporté',
      Skipped: 'Non pris',
    },
    emptyJournal: {
      title: 'Aucune prescription',
      description:
        'Les médicaments prescrits par votre médecin ou ajoutés par vous apparaîtront ici',
    },
    addAssignment: 'Ajouter une prescription',
  },
  AssignmentDetails: {
    routeName: 'Prescription',
    details: {
      scheme: 'Schéma de prise',
      medicament: 'Médicament',
      takingForm: 'Mode de prise',
      foodLink: 'Repas',
      timesDay: 'Prises par jour',
      schedule: 'Calendrier',
    },
  },
  AssignmentForm: {
    routeName: 'Nouvelle prescription',
    medication: 'Médicament',
    admissionForm: 'Forme',
    dosage: 'Dosage',
    eatingPicker: {
      label: 'Repas',
      before: 'Avant le repas',
      during: 'Pendant le repas',
      after: 'Après le repas',
    },
    calendar: 'Calendrier',
  },
  IntakesMarkForm: {
    routeName: 'Prise de médicaments',
    intakeNow: 'à prendre',
    buttons: {
      intake: 'Pris',
      postpone: 'Reporté',
      skip: 'Non pris',
    },
    confirm: 'Confirmer',
  },
}
