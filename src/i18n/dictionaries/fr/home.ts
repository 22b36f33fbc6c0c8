/*
 * Provides the French texts of the home screen: the sign-in prompt, quick actions, promotions,
 * stories and the form for reporting a problem. The quick actions appear in two groups that share
 * many keys but differ in layout, so a change of wording often concerns both. All of it is
 * constant data checked against the type of the Russian dictionary.
 */
import type {home as ru} from '../ru/home'

/**
 * FastDecisions captions mostly contain \n to split them over two lines, while FastDecision.text
 * has the same ideas on one line; copying between them would misplace the breaks.
 * FastDecision.buttons can differ from text: chat is "Écrire à la clinique" as text but "Ouvrir la
 * messagerie" on the button. Five captions, among them medCard and authWithQR, have no entry in
 * FastDecision, so a lookup there by the same key would find nothing. The signIn parts form one
 * sentence, "vous devez" followed by "vous connecter". In ReportError.dialog the text explains
 * that no reply is possible without an e‑mail, which gives sendAnyway its meaning.
 */
export const home: typeof ru = {
  Home: {
    title: {
      signIn: {
        part1: 'Pour accéder à tous les services, vous devez',
        part2: 'vous connecter',
      },
    },
    whoseData: 'De qui voulez-vous voir les données ?',
    status: {
      onlineStarted: {
        text: 'La consultation en ligne a commencé. Rejoignez le médecin dans la messagerie.',
        button: 'Rejoindre',
      },
    },
    specialists: 'Spécialistes',
    directions: "Lettres d'orientation",
  },
  FastDecisions: {
    appointment: 'Prendre\nrendez-vous',
    callDoctorHome: 'Médecin\nà domicile',
    medCard: 'Dossier\nmédical',
    callClinic: 'Appeler\nla clinique',
    callAmbulance: 'Appeler une\nambulance',
    chat: 'Écrire à\nla clinique',
    analyzes: "Résultats\nd'analyses",
    aboutClinic: 'À propos de\nla clinique',
    child: 'Mon enfant\nest malade',
    flu: 'Un rhume',
    head: 'Mal de tête',
    painInStomach: 'Mal au\nventre',
    reportError: 'Signaler\nune erreur',
    authWithQR: 'Connexion\nau site',
    messengerMax: 'Bot dans MAX',
    naumenChat: 'Écrire à\nun opérateur',
  },
  FastDecision: {
    text: {
      appointment: 'Prendre rendez-vous',
      callClinic: 'Appeler la clinique',
      callAmbulance: 'Appeler une ambulance',
      chat: 'Écrire à la clinique',
      analyzes: "Résultats d'analyses",
      aboutClinic: 'À propos de la clinique',
      child: 'Mon enfant est malade',
      flu: 'Un rhume',
      head: 'Mal de tête',
      painInStomach: 'Mal au ventre',
      reportError: 'Signaler une erreur',
    },
    buttons: {
      appointment: 'Prendre rendez-vous',
      callClinic: 'Appeler la clinique',
      callAmbulance: 'Appeler une ambulance',
      chat: 'Ouvrir la messagerie',
      analyzes: 'Voir les résultats',
      aboutClinic: 'À propos de la clinique',
      child: 'Mon enfant est malade',
      flu: 'Un rhume',
      head: 'Mal de tête',
      painInStomach: 'Mal au ventre',
      reportError: 'Signaler une erreur',
    },
  },
  Promo: {
    notFound: "L'offre est introuvable ou terminée",
    title: 'Promotions et offres',
    showMore: 'En savoir plus',
    until: "jusqu'au",
    showDetailTerms: 'Conditions détaillées',
  },
  StoriesWidget: {
    story: 'Histoire',
    soundOn: 'Activer le son',
    soundOff: 'Couper le son',
    like: "J'aime",
    mediaCacheError: "Erreur lors du chargement de l'histoire.",
    mediaPlayError: 'Impossible de lire le média.',
    unavailableStoryAlert: {
      title: 'Histoire indisponible',
      description: "Vous ne pouvez pas voir cette histoire, elle n'est plus disponible.",
    },
  },
  ReportError: {
    routeName: 'Signaler une erreur',
    description:
      'Nous travaillons sans cesse à nous améliorer et votre avis compte beaucoup pour nous.',
    form: {
      name: 'Votre nom',
      email: 'E‑mail de contact',
      errorDescription: 'Décrivez le problème',
      send: 'Envoyer',
    },
    dialog: {
      title: 'Attention',
      text: "Indiquez votre e‑mail pour recevoir une réponse. Sans e‑mail, l'assistance technique ne pourra pas répondre à votre demande.",
      enterEmail: "Saisir l'e‑mail",
      sendAnyway: 'Envoyer quand même',
    },
    successScreen: {
      title: 'Signaler une erreur',
      subTitle: 'Merci, votre demande est enregistrée !',
      text: "Nous vous contacterons prochainement à l'adresse e‑mail indiquée.",
    },
  },
}
