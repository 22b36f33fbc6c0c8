import type {home as ru} from '../ru/home'

export const home: typeof ru = {
  Home: {
    directions: 'Directions',
    specialists: 'Specialists',
    status: {
      onlineStarted: {
        button: 'Button',
        text: 'Online consultation has started. Go to chat with the doctor.',
      },
    },
    title: {
      signIn: {
        part1: 'Part1',
        part2: 'Part2',
      },
    },
  },
  FastDecisions: {
    aboutClinic: 'About clinic',
    analyzes: 'Analyzes',
    appointment: 'Appointment',
    authWithQR: 'Auth with qr',
    callAmbulance: 'Call ambulance',
    callClinic: 'Call clinic',
    callDoctorHome: 'Call doctor home',
    chat: 'Chat',
    child: 'Child',
    flu: 'Flu',
    head: 'Head',
    medCard: 'Med card',
    messengerMax: 'Messenger max',
    naumenChat: 'Naumen chat',
    painInStomach: 'Pain in stomach',
    reportError: 'Report error',
  },
  FastDecision: {
    buttons: {
      aboutClinic: 'About clinic',
      analyzes: 'Analyzes',
      appointment: 'Appointment',
      callAmbulance: 'Call ambulance',
      callClinic: 'Call clinic',
      chat: 'Chat',
      child: 'Child',
      flu: 'Flu',
      head: 'Head',
      painInStomach: 'Pain in stomach',
      reportError: 'Report error',
    },
    text: {
      aboutClinic: 'About clinic',
      analyzes: 'Analyzes',
      appointment: 'Appointment',
      callAmbulance: 'Call ambulance',
      callClinic: 'Call clinic',
      chat: 'Chat',
      child: 'Child',
      flu: 'Flu',
      head: 'Head',
      painInStomach: 'Pain in stomach',
      reportError: 'Report error',
    },
  },
  Promo: {
    showDetailTerms: 'Show detail terms',
    showMore: 'Show more',
    title: 'Title',
    until: 'Until',
  },
  StoriesWidget: {
    mediaCacheError: 'Error loading story.',
    mediaPlayError: 'Failed to play media.',
    unavailableStoryAlert: {
      description: "You won't be able to view the story, it's no longer available.",
      title: 'Story is unavailable',
    },
  },
  ReportError: {
    description: 'Description',
    dialog: {
      enterEmail: 'Enter email',
      sendAnyway: 'Send anyway',
      text: 'Enter your email for feedback. If there is no email, technical support will not be able to answer your request.',
      title: 'Title',
    },
    form: {
      email: 'Email',
      errorDescription: 'Error description',
      name: 'Name',
      send: 'Send',
    },
    routeName: 'Route name',
    successScreen: {
      subTitle: 'Thank you, your application has been accepted!',
      text: 'We will contact you shortly at the specified email address.',
      title: 'Title',
    },
  },
}
