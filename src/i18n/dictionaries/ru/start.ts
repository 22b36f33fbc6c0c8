export const start = {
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
        default: '{{clinic}}.\nДобро пожаловать!',
      },
      process: 'Process',
    },
    title: 'Title',
  },
  OnBoarding: {
    aboutUpcomingEvents: 'About upcoming events',
    askAnyQuestions: 'Ask any questions',
    doctorsAtConvenientTime: 'Doctors at convenient time',
    fromSpecialistsInstantly: 'From specialists instantly',
    getConsultations: 'Get consultations',
    getReminders: 'Get reminders',
    healthCareBecameEasier: 'Health care became easier',
    inYourCalendar: 'In your calendar',
    justSelectNecessary: 'Just select necessary',
    keepAllHealthData: 'Keep all health data',
    makeAppointmentWithDoctor: 'Make appointment with doctor',
    noPapers: 'No papers',
    ofInterestToQualified: 'Of interest to qualified',
    ofYourFamilyInOneApp: 'Of your family in one app',
    specialistAndMakeAppointment: 'Specialist and make appointment',
    throughTheApplication: 'Through the application',
    turnOnNotificationsAndWe: 'Turn on notifications and we',
    welcome: 'Welcome',
    willNotifyYouAboutUpcomingEvents: 'Will notify you about upcoming events',
    withoutQueues: 'Without queues',
  },
}
