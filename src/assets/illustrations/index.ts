export {checkMarkSvg, makeCheckMark} from './checkMark'
export {emptyMedCardSvg} from './emptyMedCard'
export {fingerprintSvg} from './fingerprint'
export {networkErrorSvg} from './networkError'
export {
  clinicsSvg,
  doctorsSvg,
  favouriteDoctorsSvg,
  makeArrowCircleWithCustomColor,
  makeVisitBgWithCustomColor,
  onlineConsultationSvg,
  specialitiesSvg,
} from './newVisitMenu'
export {
  OnboardingPicture1,
  OnboardingPicture2,
  OnboardingPicture3,
  OnboardingPicture4,
} from './OnboardingPictures'
export {portalMarkSvg} from './portalMark'
export {largeCloudSvg, smallCloudSvg} from './signInClouds'
export {signInStartSvg} from './signInStart'
export {statusSuccessSvg} from './statusSuccess'
export {visitCancelledSvg, visitSuccessSvg} from './visitResult'
