// In a file of their own: the brand's configuration is read at every start, the pictures aren't.
export {FAST_DECISIONS_IMAGES} from './quickActionImages'

/** The tasks that the home screen offers as tiles, in the order of a brand without a choice of its own. */
export const FAST_DECISIONS_KINDS = {
  appointment: 'appointment',
  callDoctorHome: 'callDoctorHome',
  medCard: 'medCard',
  callClinic: 'callClinic',
  callAmbulance: 'callAmbulance',
  chat: 'chat',
  analyzes: 'analyzes',
  aboutClinic: 'aboutClinic',
  child: 'child',
  flu: 'flu',
  head: 'head',
  painInStomach: 'painInStomach',
  reportError: 'reportError',
  authWithQR: 'authWithQR',
  messengerMax: 'messengerMax',
  naumenChat: 'naumenChat',
} as const

export type FastDecisionKind = keyof typeof FAST_DECISIONS_KINDS
