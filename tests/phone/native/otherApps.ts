/** What the app hands over to other apps and to the system, and what it is told by them. */

import {playExpoModule} from './expoModules'
import {hasFile} from './files'
import {host} from './host'
import {playModule} from './modules'
import {refusal, world} from './world'

// Since Android 11 the phone says so of each scheme that the manifest doesn't name.
const isBrowserLink = (link: string) => /^https?:/.test(link)

playModule('IntentAndroid', {
  getInitialURL: async () => host.link ?? null,
  canOpenURL: async (link: string) => isBrowserLink(link) || world.hasAppFor(link),
  async openURL(link: string) {
    host.note('opened', link)
    return true
  },
  openSettings: async () => host.note('opened', 'settings'),
  sendIntent: async () => {},
})
playModule('ShareModule', {
  async share(content: object) {
    host.note('shared', content)
    return {action: 'sharedAction'}
  },
})
playExpoModule('ExpoSharing', {
  async shareAsync(uri: string) {
    if (!uri.startsWith('file:') || !hasFile(uri)) {
      throw refusal('ERR_SHARING', `Failed to share the file: ${uri}`)
    }
    host.note('shared', uri)
  },
})
playExpoModule('ExpoClipboard', {
  async setStringAsync(text: string) {
    host.note('copied', text)
    return true
  },
})
playModule('Clipboard', {
  setString: (text: string) => host.note('copied', text),
  getString: async () => '',
})
playExpoModule('ExpoStoreReview', {
  isAvailableAsync: async () => true,
  requestReview: async () => host.note('opened', 'store review'),
})
playExpoModule('ExpoLocalAuthentication', {
  supportedAuthenticationTypesAsync: async () => [1],
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => world.hasBiometrics,
  getEnrolledLevelAsync: async () => (world.hasBiometrics ? 3 : 1),
  cancelAuthenticate: async () => {},
  authenticateAsync: async () =>
    world.biometrics === 'success'
      ? {success: true}
      : {success: false, error: world.biometrics, warning: ''},
})
