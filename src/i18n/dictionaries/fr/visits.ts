/*
 * Supplies the French texts for appointments and what surrounds them: the visit list and details,
 * invoices and payment, home doctor calls, the questionnaire and app feedback. Other code looks
 * the texts up by section and key, and fills in the one placeholder, `{{time}}`. The type-only
 * import ties the key structure to the Russian section and disappears from the compiled module.
 */
import type {visits as ru} from '../ru/visits'

/**
 * A missing or misspelt key fails type checking against the Russian section, but links between the
 * texts are not checked. `tellDoctor` is one sentence in three pieces, and `text2` quotes the
 * `came` button label, so renaming the button means editing both. The 3 seconds appear in
 * `cameHelp` and in `text3`, and must agree with each other and with the hold time the button
 * really uses. `passedTime` turns a time of 12:30 into "En cours 12:30". `covid` and
 * `covidPositive` carry the same wording under separate keys, so a change to one does not reach
 * the other.
 */
export const visits: typeof ru = {
  VisitsList: {
    tabs: {
      future: 'À venir',
      past: 'Passés',
    },
    pay: 'Payer',
    orderNotPaid: "La consultation n'est pas réglée",
    passedTime: 'En cours {{time}}',
  },
  VisitInfo: {
    cancelledVisit: 'La consultation est annulée',
    openChat: 'Ouvrir la messagerie',
    cancel: 'Annuler le rendez-vous',
    cancelConfirmTitle: 'Annuler le rendez-vous ?',
    faster: 'Un créneau plus tôt est disponible',
    came: 'Je suis là',
    cameHelp: 'Maintenez le bouton pendant 3 secondes',
    cameSuccess: "Le médecin est informé de votre arrivée, attendez qu'il vous appelle",
    tellDoctor: {
      text1: 'Pour informer le médecin de votre arrivée, maintenez le bouton',
      text2: '« Je suis là »',
      text3: 'pendant 3 secondes',
    },
  },
  VisitInfoHeader: {
    cabinet: 'Salle',
    cabinetNumber: 'Numéro de salle',
    ageGroup: "Tranche d'âge",
    consultationDate: 'Date',
    consultationPrice: 'Prix',
  },
  Invoices: {
    title: 'Paiement et factures',
    all: 'Tous',
    unpaid: 'Impayées',
    history: 'Historique des opérations',
    unpaidBills: 'Factures impayées',
    emptyListText: "Les factures n'ont pas été trouvées",
    scoreTitle: 'Facture',
    status: 'Statut',
    paid: 'Réglé',
    notPaid: 'Impayé',
    cancelled: 'annulé',
    payAction: 'Payer',
    payBill: 'Régler la facture',
    paymentTitle: 'Paiement',
    paymentWebTitle: 'Choisissez un moyen de paiement',
    postPaymentTitle: 'Achèvement du paiement',
  },
  InvoiceCreate: {
    text: 'Veuillez patienter, nous préparons\nvotre facture.',
    errors: {
      timeout: "Le délai d'attente est dépassé",
    },
  },
  CallDoctorHome: {
    title: 'Médecin à domicile',
    stepTitle: {
      patient: 'Vérifiez vos données',
      form: 'Remplissez le formulaire',
      dms: 'Assurance',
    },
    address: "Indiquez l'adresse",
    ageGroup: 'Adulte/Enfant',
    reasons: 'Symptômes et plaintes',
    comment: 'Commentaire',
    policyExpired: "La police d'assurance a expiré",
    field: {
      covid: 'Test positif au COVID-19',
      covidPositive: 'Test positif au COVID-19',
      covidNegative: 'Pas de test positif au COVID-19',
      city: 'Ville',
      street: 'Rue',
      house: 'Numéro',
      apartment: 'Appartement',
      floor: 'Étage',
      entrance: 'Entrée',
      intercom: 'Interphone',
      dmsName: "Compagnie d'assurance",
      dmsNumber: "Numéro de la police d'assurance",
      dmsEndDate: "Date de fin de l'assurance",
    },
  },
  CallDoctorHomeSuccess: {
    title: 'Merci, nous allons vous appeler',
  },
  Questionnaire: {
    routeName: 'Questionnaire',
    emptyData: 'Les données de connexion sont manquantes',
    success: 'Le questionnaire a été envoyé',
  },
  LeaveReview: {
    title: "Donnez votre avis sur l'application",
    form: {
      receiveReply: 'Je souhaite recevoir une réponse',
      review: {
        label: 'Votre avis',
        placeholder: 'Dites-nous ce qui vous plaît et ce que nous pouvons améliorer',
      },
    },
  },
  LeaveReviewSuccess: {
    text: 'Merci pour votre avis !',
  },
}
