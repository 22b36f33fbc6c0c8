/*
 * Supplies the English wording for online consultations: permission prompts, call status, the
 * photo and video camera, the call controls and the chat preview. Texts are grouped by the screen
 * or feature they belong to and hold plain strings, with no logic. The Russian dictionary is
 * imported purely as a type, so it sets the required shape here without being loaded at run time
 * by this import.
 */
import type {telemed as ru} from '../ru/telemed'

/**
 * The annotation makes a missing or extra key a type error, so a key is added, renamed or removed
 * together with the Russian one. Near-identical texts differ on purpose of use:
 * telemedNotAvailableUpdateTheApp tells the user to install a newer app, while
 * TelemedNotAvailable.text says the service itself has not started. The two timeLeft values differ
 * in case, 'left' and 'Left', so they are not interchangeable. Permission texts are split by which
 * permission is lacking, with a combined text for both.
 */
export const telemed: typeof ru = {
  hardwarePermissions: {
    camera: {
      avatar: 'Allow access to the camera to take a profile photo',
      avatarAndChat:
        'Allow access to the camera to take a profile photo and send pictures to the doctor in the chat',
    },
  },
  conferenceStateChanged: {
    active: 'Call has started, you can connect',
    inactive: 'Call is finished',
    paused: 'Call is on pause',
    resumed: 'Call is resumed, you can connect',
  },
  SelectMedia: {
    accessToPhotosDenied: 'The access to photo is denied. Open access in device settings',
  },
  TakePhotoOrVideo: {
    failed: {picture: "The photo couldn't be taken", video: "The video couldn't be recorded"},
    flash: 'Flash',
    turn: 'Switch the camera',
    routeName: 'Take a photo / video',
    accessToCameraDenied: 'Access to camera denied. Open access in device settings',
    retake: 'Re-shoot',
    use: 'Use',
  },
  Telemed: {
    chatNotAvailable: 'The chat is not available now',
    openChat: 'Open the chat',
    routeName: 'Online consultations',
    searchInputPlaceholder: 'Search by specialization',
    activeConsultation: 'Active consultation',
    myConsultations: 'My consultations',
    permissionsNotAvailable: {
      camera: 'Online consultations are not available, as camera permission is not granted',
      microphone: 'Online consultations are not available, as microphone permission is not granted',
      cameraAndMicrophone:
        'Online consultations are not available, as camera and microphone permissions are not granted',
      enablePermissionsInSettings:
        'To access online consultations, you need to grant camera and microphone permissions',
      openSettings: 'Open settings',
    },
    telemedNotAvailableUpdateTheApp:
      'Online consultations are not available in this version of the app. Please install the latest version',
  },
  TelemedNotAvailable: {
    text: 'The online consultation service is not yet available, stay tuned.',
  },
  TelemedCallStatus: {
    consultationInProgess: 'Consultation is in progress',
    timeLeft: 'left',
  },
  Video: {
    audio: 'Sound',
    microphone: 'Microphone',
    camera: 'Camera',
    hangup: 'End the call',
    connectionStatus: {
      connecting: 'Connecting to server...',
      authorizing: 'Authorizing...',
      connectingToConference: 'Connecting to the call...',
    },
    audioDisabled: 'Sound is off',
    cameraDisabled: 'Camera is off',
    microphoneDisabled: 'Microphone is off',
    timeLeft: 'Left',
  },
  ChatLastMessage: {
    attachment: 'Attachment',
    image: 'Image',
    empty: 'No messages yet',
  },
}
