import {aboutClinicSvg} from '@/assets/quickActions/aboutClinic'
import {analyzesSvg} from '@/assets/quickActions/analyzes'
import {appointmentSvg} from '@/assets/quickActions/appointment'
import {authWithQRSvg} from '@/assets/quickActions/authWithQR'
import {callAmbulanceSvg} from '@/assets/quickActions/callAmbulance'
import {callClinicSvg} from '@/assets/quickActions/callClinic'
import {callDoctorHomeSvg} from '@/assets/quickActions/callDoctorHome'
import {chatSvg} from '@/assets/quickActions/chat'
import {childSvg} from '@/assets/quickActions/child'
import {fluSvg} from '@/assets/quickActions/flu'
import {headSvg} from '@/assets/quickActions/head'
import {medCardSvg} from '@/assets/quickActions/medCard'
import {messengerMaxSvg} from '@/assets/quickActions/messengerMax'
import {reportErrorSvg} from '@/assets/quickActions/reportError'
import type {FastDecisionKind} from './quickActions'

/** The picture of each kind, as SVG text. A kind without one is never offered. */
export const FAST_DECISIONS_IMAGES: Partial<Record<FastDecisionKind, string>> = {
  callClinic: callClinicSvg,
  medCard: medCardSvg,
  callAmbulance: callAmbulanceSvg,
  callDoctorHome: callDoctorHomeSvg,
  chat: chatSvg,
  aboutClinic: aboutClinicSvg,
  analyzes: analyzesSvg,
  appointment: appointmentSvg,
  child: childSvg,
  flu: fluSvg,
  head: headSvg,
  reportError: reportErrorSvg,
  authWithQR: authWithQRSvg,
  messengerMax: messengerMaxSvg,
  naumenChat: chatSvg,
}
