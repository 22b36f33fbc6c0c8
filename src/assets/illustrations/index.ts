export {makeCheckMark} from './checkMark'
export {doctorCallSentSvg} from './doctorCallSent'
export {emptyJournalSvg} from './emptyJournal'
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
export {onboardingBookingSvg} from './onboardingBooking'
export {onboardingChatSvg} from './onboardingChat'
export {onboardingFamilySvg} from './onboardingFamily'
export {onboardingWelcomeSvg} from './onboardingWelcome'
export {pageHeaderBackgroundSvg} from './pageHeaderBackground'
export {portalMarkSvg} from './portalMark'
export {promoCodeSvg} from './promoCode'
export {
  arrowDownCircleSvg,
  makeArrowDownCircle,
  makeClockIcon,
} from './roundIcons'
export {largeCloudSvg, smallCloudSvg} from './signInClouds'
export {signInStartSvg} from './signInStart'
export {statusSuccessSvg} from './statusSuccess'
export {successTickSvg} from './successTick'
export {telemedNotAvailableSvg} from './telemedNotAvailable'
export {visitCancelledSvg, visitSuccessSvg} from './visitResult'
