import {getStartStep, type StartState} from './startStep'

const guest: StartState = {
  isAppStartupFinished: true,
  isLogoutProcessing: false,
  isOnboardingPassed: true,
  isAuthorized: false,
  isPinPassed: false,
  isPinOwed: false,
  appInfo: {},
  isBuildSupported: true,
  isAppCodeWanted: false,
}
const patient: StartState = {...guest, isAuthorized: true, isPinPassed: true}
const signInDemanded = {appInfo: {requireStartPageAuth: true}}

test.each<[string, StartState, string]>([
  ['a sequence that still runs', {...patient, isAppStartupFinished: false}, 'startScreen'],
  ['a sign-out', {...patient, isLogoutProcessing: true}, 'startScreen'],
  ['no server configuration', {...patient, appInfo: undefined}, 'startScreen'],
  ['an onboarding flag not yet read', {...patient, isOnboardingPassed: null}, 'startScreen'],
  [
    'an old build before everything else',
    {...guest, isBuildSupported: false, isAppCodeWanted: true, isOnboardingPassed: false},
    'update',
  ],
  ['no clinic chosen', {...guest, isAppCodeWanted: true, isOnboardingPassed: false}, 'appCode'],
  ['a new installation', {...guest, isOnboardingPassed: false}, 'onboarding'],
  ['a guest', guest, 'app'],
  ['a guest who must sign in', {...guest, ...signInDemanded}, 'signIn'],
  ['a patient', patient, 'app'],
  ['a patient who must sign in', {...patient, ...signInDemanded}, 'app'],
  ['an owed PIN', {...patient, isPinPassed: false, isPinOwed: true}, 'pin'],
  [
    'an owed PIN where the sign-in is demanded',
    {...patient, ...signInDemanded, isPinPassed: false, isPinOwed: true},
    'pin',
  ],
  [
    'a sign-in that still wants a second factor',
    {...patient, ...signInDemanded, isPinPassed: false},
    'signIn',
  ],
])('%s', (_, state, step) => {
  expect(getStartStep(state)).toBe(step)
})
