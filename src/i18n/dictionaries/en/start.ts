/*
 * Supplies the English texts a user meets around the start of the app: the welcome slides, the
 * choice of a clinic, the call to update and the request for a rating.
 */
import type {start as ru} from '../ru/start'

/**
 * The greeting has variants by app code. LanguageProvider lower-cases the code and strips the
 * common prefix, so a code that ends in TrialChildren looks for `trialchildren`; a code without
 * that prefix is kept whole, which is why one key has dots and quotes. The OnBoarding texts are
 * pieces of sentences to be read in order: justSelectNecessary, specialistAndMakeAppointment and
 * throughTheApplication give "Just select the necessary specialist and make an appointment through
 * the application". Reword such a group as a whole, or the pieces no longer join.
 */
export const start: typeof ru = {
  storeReviewRequestor: {
    askLater: 'Ask later',
    neverAsk: 'Never ask',
    title: 'Do you enjoy using this app?',
  },
  UpdateAppBanner: {
    button: 'Update',
    openAppStoreError:
      'Failed to open app store. Please check your internet connection and try again.',
    text: 'Please update the app to the latest version to continue using the service',
    title: 'Update the app',
  },
  AppCodesPicker: {
    dialog: {
      greeting: {
        default: '{{clinic}}.\nWelcome!',
        trialchildren: '{{clinic}}.\nLittle patients are welcome!',
        'ru.kelvarodin.vistule.demo': '{{clinic}}.\nWelcome to the trial clinic!',
      },
      process: "Switching to the clinic's profile",
    },
    title: 'Select your clinic',
  },
  OnBoarding: {
    welcome: 'Welcome!',
    healthCareBecameEasier:
      'Taking care of your health has become easier. Learn more about how to do it.',
    makeAppointmentWithDoctor: 'Make an appointment with a doctor',
    withoutQueues: 'without queues',
    justSelectNecessary: 'Just select the necessary',
    specialistAndMakeAppointment: 'specialist and make an appointment',
    throughTheApplication: 'through the application',
    getConsultations: 'Get consultations',
    fromSpecialistsInstantly: 'from specialists instantly',
    askAnyQuestions: 'Ask any questions',
    ofInterestToQualified: 'of interest to you to qualified',
    doctorsAtConvenientTime: 'doctors at a convenient time of day',
    keepAllHealthData: 'Keep all your health data',
    ofYourFamilyInOneApp: 'of your family in one application,',
    noPapers: 'no papers',
    getReminders: 'Get reminders',
    aboutUpcomingEvents: 'about upcoming events',
    turnOnNotificationsAndWe: 'Turn on notifications, and we',
    willNotifyYouAboutUpcomingEvents: 'will let you know about upcoming events',
    inYourCalendar: 'in your calendar',
  },
}
