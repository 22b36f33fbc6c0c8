/*
 * Supplies the French texts for the first screens of the app: the rating prompt, the forced update
 * banner, the clinic picker and the onboarding slides. The module holds data only, and its shape
 * is borrowed from the Russian section of the same name, so both languages answer to the same key
 * paths. The import is type-only and is erased on compilation, so loading French does not pull in
 * the Russian texts through this module.
 */
import type {start as ru} from '../ru/start'

/**
 * The annotation makes the compiler reject a key that is missing or unknown here, so a new text
 * starts in the Russian section and is then added here. Placeholders are not checked: `{{clinic}}`
 * must keep its exact spelling, and with the value Alpha the default greeting reads "Alpha." and,
 * on the next line, "Bienvenue !". The quoted greeting key with dots is one property name, not a
 * nested path. OnBoarding values are pieces of running sentences, such as "Choisissez simplement",
 * "votre spécialiste et réservez", "dans l'application", so reword neighbouring pieces together
 * and keep the comma that leads into `noPapers`.
 */
export const start: typeof ru = {
  storeReviewRequestor: {
    askLater: 'Plus tard',
    neverAsk: 'Ne plus demander',
    title: 'Aimez-vous cette application ?',
  },
  UpdateAppBanner: {
    button: 'Mettre à jour',
    openAppStoreError:
      "Impossible d'ouvrir la boutique d'applications. Vérifiez votre connexion Internet et réessayez.",
    text: "Veuillez installer la dernière version de l'application pour continuer à utiliser le service",
    title: "Mettez l'application à jour",
  },
  AppCodesPicker: {
    dialog: {
      greeting: {
        default: '{{clinic}}.\nBienvenue !',
        trialchildren: '{{clinic}}.\nBienvenue aux petits patients !',
        'ru.kelvarodin.vistule.demo': "{{clinic}}.\nBienvenue à la clinique d'essai !",
      },
      process: 'Nous changeons le profil de la clinique',
    },
    title: 'Choisissez votre clinique',
  },
  OnBoarding: {
    welcome: 'Bienvenue !',
    healthCareBecameEasier: 'Prendre soin de votre santé devient plus simple. Découvrez comment.',
    makeAppointmentWithDoctor: 'Prenez rendez-vous',
    withoutQueues: 'sans faire la queue',
    justSelectNecessary: 'Choisissez simplement',
    specialistAndMakeAppointment: 'votre spécialiste et réservez',
    throughTheApplication: "dans l'application",
    getConsultations: 'Consultez',
    fromSpecialistsInstantly: 'des spécialistes sans attendre',
    askAnyQuestions: 'Posez toutes les questions',
    ofInterestToQualified: 'qui vous préoccupent à des médecins',
    doctorsAtConvenientTime: "à l'heure qui vous convient",
    keepAllHealthData: 'Gardez les données de santé',
    ofYourFamilyInOneApp: 'de toute la famille en un seul endroit,',
    noPapers: 'sans papiers',
    getReminders: 'Recevez des rappels',
    aboutUpcomingEvents: 'de vos prochains rendez-vous',
    turnOnNotificationsAndWe: 'Activez les notifications, et nous',
    willNotifyYouAboutUpcomingEvents: 'vous signalerons les rendez-vous à venir',
    inYourCalendar: 'de votre calendrier',
  },
}
