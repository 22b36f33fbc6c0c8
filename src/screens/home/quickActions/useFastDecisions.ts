import {useClinicFilials} from '@/api'
import type {AppInfo, OperatorChatInfo} from '@/api/schema'
import brandConfig from '@/config/brandConfig'
import type {FastDecisionKind} from '@/config/quickActions'
import {useIsAuthorized} from '@/hooks'
import {operatorChat} from '@/platform/operatorChat'
import type {OperatorChatConfig} from '@/platform/operatorChat.types'
import {type SceneArguments, useNavigation} from '@/scenes'
import {
  applicationStore,
  openChat,
  selectIsAuthorized,
  selectNavRedirectRouteAndParams,
  setNavRedirectRouteAndParams,
  useAppDispatch,
} from '@/store'
import {AnalyticEventName, analytics} from '@/utils/analytics'
import {openOutside} from '@/utils/openAddress'

interface FastDecisionMeans {
  appInfo?: AppInfo
  naumenChatConfig?: OperatorChatConfig
}

/** The chat's tile hands over the operators' chat as `chatInfo`. */
export type FastDecisionPress = (kind: FastDecisionKind, chatInfo?: OperatorChatInfo) => unknown

/** What the tiles do: one hook for all of them, since they are many and stand on the first screen. */
export function useFastDecisions({appInfo, naumenChatConfig}: FastDecisionMeans) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isAuthorized = !!useIsAuthorized()
  const {data: branches} = useClinicFilials()

  const call = (preferredNumber?: string) => {
    const phone = preferredNumber || branches?.[0]?.phone || brandConfig.clinic_phone
    if (phone) openOutside(`tel:${phone.startsWith('+') ? '' : '+'}${phone}`)
  }

  /** A guest signs in first, and then gets to the scene. */
  const openForPatient = (scene: 'CallDoctorHome' | 'ReportError') => {
    if (isAuthorized) return navigation.navigate(scene)
    const wish: SceneArguments = [scene]
    dispatch(setNavRedirectRouteAndParams(wish))
    navigation.navigate('SignInWithEmail')

    // A guest who comes back without signing in has given this up. A later sign-in mustn't lead there.
    const stopListening = navigation.addListener('focus', () => {
      stopListening()
      const state = applicationStore.getState()
      const isGivenUp =
        !selectIsAuthorized(state) && selectNavRedirectRouteAndParams(state) === wish
      if (isGivenUp) dispatch(setNavRedirectRouteAndParams())
    })
  }

  const openClinics = () => {
    const [clinic, ...others] = branches ?? []
    if (clinic && !others.length) navigation.navigate('ClinicInfo', {clinic})
    else navigation.push('Clinics', {isAboutClinicSelector: true})
  }

  const openClinicsChat = (_kind: FastDecisionKind, chatInfo?: OperatorChatInfo) =>
    dispatch(openChat({group: chatInfo?.groupId || null}, true))

  const openOperatorChat = async () => {
    if (!operatorChat || !naumenChatConfig) return
    try {
      await operatorChat.setConfig(naumenChatConfig)
      operatorChat.start()
    } catch {
      // The service shows the reason itself.
    }
  }

  const openInfo = (kind: FastDecisionKind) => navigation.navigate('FastDecision', {kind})

  const actions: Record<FastDecisionKind, FastDecisionPress> = {
    appointment: () => navigation.push('NewVisitMenu'),
    callDoctorHome: () => openForPatient('CallDoctorHome'),
    medCard: () => navigation.navigate(isAuthorized ? 'MedCardStack' : 'SignInWithEmail'),
    callClinic: () => call(),
    callAmbulance: () => call(brandConfig.clinic_phone_ambulance),
    chat: openClinicsChat,
    analyzes: () => {},
    aboutClinic: openClinics,
    child: openInfo,
    flu: openInfo,
    head: openInfo,
    painInStomach: openInfo,
    reportError: () => openForPatient('ReportError'),
    authWithQR: () => navigation.navigate('AuthWithQrCode'),
    messengerMax: () => appInfo?.maxBotAddress && openOutside(appInfo.maxBotAddress),
    naumenChat: openOperatorChat,
  }

  const press: FastDecisionPress = (kind, chatInfo) => {
    analytics.reportEvent({name: AnalyticEventName.FastDecision, attributes: {button: kind}})
    actions[kind](kind, chatInfo)
  }
  return press
}
