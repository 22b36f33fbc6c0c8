/*
 * Supplies the English texts for the home screen and what opens from it: quick actions,
 * promotions, stories and the form for reporting an error. Nothing here takes a value or has
 * plural forms, so the texts are shown as they stand. What needs care is their layout, as several
 * are broken into lines or cut into parts.
 */
import type {home as ru} from '../ru/home'

/**
 * FastDecisions and FastDecision differ by one letter but hold different things. The first has
 * short labels, most of them broken by \n to fill two lines, as in "Make an\nappointment". The
 * second has one-line texts and, apart from them, button labels, which part ways where the button
 * says what it does: "Chat with the clinic" goes with "Open chat". Five actions of the first have
 * no entry in the second, so a key from one can't be assumed in the other. Home.title.signIn is a
 * sentence in two parts with no space at the seam; whoever joins them has to add it.
 */
export const home: typeof ru = {
  Home: {
    title: {
      signIn: {
        part1: 'To get access to all services, you need to',
        part2: 'sign in',
      },
    },
    whoseData: 'Whose data do you want to see?',
    status: {
      onlineStarted: {
        text: 'Online consultation has started. Go to chat with the doctor.',
        button: 'Go to chat',
      },
    },
    specialists: 'Specialists',
    directions: 'Directions',
  },
  FastDecisions: {
    appointment: 'Make an\nappointment',
    callDoctorHome: 'Doctor\nat home',
    medCard: 'Medical\ncard',
    callClinic: 'Call\nthe clinic',
    callAmbulance: 'Call an\nambulance',
    chat: 'Chat with\nthe clinic',
    analyzes: 'Test\nresults',
    aboutClinic: 'About\nthe clinic',
    child: 'My child\nis ill',
    flu: 'A cold',
    head: 'Headache',
    painInStomach: 'Stomach\nache',
    reportError: 'Report\nan error',
    authWithQR: 'Sign in on\nthe website',
    messengerMax: 'Bot in MAX',
    naumenChat: 'Chat with\nan operator',
  },
  FastDecision: {
    text: {
      appointment: 'Make an appointment',
      callClinic: 'Call the clinic',
      callAmbulance: 'Call an ambulance',
      chat: 'Chat with the clinic',
      analyzes: 'Test results',
      aboutClinic: 'About the clinic',
      child: 'My child is ill',
      flu: 'A cold',
      head: 'Headache',
      painInStomach: 'Stomach ache',
      reportError: 'Report an error',
    },
    buttons: {
      appointment: 'Make an appointment',
      callClinic: 'Call the clinic',
      callAmbulance: 'Call an ambulance',
      chat: 'Open chat',
      analyzes: 'View results',
      aboutClinic: 'About the clinic',
      child: 'My child is ill',
      flu: 'A cold',
      head: 'Headache',
      painInStomach: 'Stomach ache',
      reportError: 'Report an error',
    },
  },
  Promo: {
    notFound: 'The promotion was not found or is over',
    title: 'Promotions and offers',
    showMore: 'Learn more',
    until: 'until',
    showDetailTerms: 'Detailed terms',
  },
  StoriesWidget: {
    story: 'Story',
    soundOn: 'Turn the sound on',
    soundOff: 'Turn the sound off',
    like: 'Like',
    mediaCacheError: 'Error loading story.',
    mediaPlayError: 'Failed to play media.',
    unavailableStoryAlert: {
      title: 'Story is unavailable',
      description: "You won't be able to view the story, it's no longer available.",
    },
  },
  ReportError: {
    routeName: 'Report an error',
    description:
      'We are constantly working on improvements, and your opinion is very important to us.',
    form: {
      name: 'Your name',
      email: 'Contact email',
      errorDescription: 'Describe the problem',
      send: 'Send',
    },
    dialog: {
      title: 'Attention',
      text: 'Enter your email for feedback. If there is no email, technical support will not be able to answer your request.',
      enterEmail: 'Enter email',
      sendAnyway: 'Send anyway',
    },
    successScreen: {
      title: 'Report an error',
      subTitle: 'Thank you, your application has been accepted!',
      text: 'We will contact you shortly at the specified email address.',
    },
  },
}
