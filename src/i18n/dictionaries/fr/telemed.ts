/*
 * Supplies the French texts for online consultations: permission requests, call state messages,
 * the camera screen, the call controls and the chat preview. It contains no logic; the calling
 * code picks a key, and the value is shown in that state. The Russian section is imported as a
 * type only, which fixes the set of keys without adding a runtime dependency on the Russian texts.
 */
import type {telemed as ru} from '../ru/telemed'

export const telemed: typeof ru = {
  hardwarePermissions: {
    camera: {
      avatar: "Autorisez l'accès à l'appareil photo pour prendre votre photo de profil",
      avatarAndChat:
        "Autorisez l'accès à l'appareil photo pour prendre votre photo de profil et envoyer des images au médecin dans la messagerie",
    },
  },
  conferenceStateChanged: {
    active: "L'appel vidéo a commencé, vous pouvez vous connecter",
    inactive: "L'appel vidéo est terminé",
    paused: "L'appel vidéo est en pause",
    resumed: "L'appel vidéo a repris, vous pouvez vous connecter",
  },
  SelectMedia: {
    accessToPhotosDenied:
      "L'accès à la photo n'est pas autorisé. Veuillez ouvrir l'accès dans les paramètres de l'appareil",
  },
  TakePhotoOrVideo: {
    failed: {
      picture: "La photo n'a pas pu être prise",
      video: "La vidéo n'a pas pu être enregistrée",
    },
    flash: 'Flash',
    turn: 'Changer de caméra',
    routeName: 'Prendre une photo / vidéo',
    accessToCameraDenied:
      "L'accès à la caméra est refusé. Ouvrez l'accès dans les paramètres de l'appareil",
    retake: 'Reprendre',
    use: 'Utiliser',
  },
  Telemed: {
    chatNotAvailable: "La messagerie n'est pas disponible pour le moment",
    openChat: 'Ouvrir la messagerie',
    routeName: 'Consultations en ligne',
    searchInputPlaceholder: 'Rechercher par spécialité',
    activeConsultation: 'Consultation en cours',
    myConsultations: 'Mes consultations',
    permissionsNotAvailable: {
      camera:
        "Les consultations en ligne ne sont pas disponibles, car l'accès à la caméra n'est pas autorisé",
      microphone:
        "Les consultations en ligne ne sont pas disponibles, car l'accès au microphone n'est pas autorisé",
      cameraAndMicrophone:
        "Les consultations en ligne ne sont pas disponibles, car l'accès à la caméra et au microphone n'est pas autorisé",
      enablePermissionsInSettings:
        "Pour accéder aux consultations en ligne, autorisez l'accès à la caméra et au microphone",
      openSettings: 'Ouvrir les paramètres',
    },
    telemedNotAvailableUpdateTheApp:
      "Les consultations en ligne ne sont pas disponibles dans cette version de l'application. Veuillez installer la dernière version",
  },
  TelemedNotAvailable: {
    text: 'Les consultations en ligne\nne sont pas encore disponibles,\nsuivez nos actualités.',
  },
  TelemedCallStatus: {
    consultationInProgess: 'Consultation en cours\u00a0',
    timeLeft: 'temps restant',
  },
  Video: {
    audio: 'Son',
    microphone: 'Microphone',
    camera: 'Caméra',
    hangup: "Terminer l'appel",
    connectionStatus: {
      connecting: 'Connexion au serveur en cours ...',
      authorizing: 'Autorisation en cours ...',
      connectingToConference: "Connexion à l'appel en cours ...",
    },
    audioDisabled: 'Son désactivé',
    cameraDisabled: 'Caméra désactivée',
    microphoneDisabled: 'Microphone désactivé',
    timeLeft: 'Temps restant\u00a0',
  },
  ChatLastMessage: {
    attachment: 'Pièce jointe',
    image: 'Image',
    empty: 'Aucun message pour le moment',
  },
}
