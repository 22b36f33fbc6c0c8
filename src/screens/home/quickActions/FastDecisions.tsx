import {ScrollView, StyleSheet} from 'react-native'
import {useAppInfo, useChatInfo} from '@/api'
import type {AppInfo} from '@/api/schema'
import {Later} from '@/components'
import brandConfig from '@/config/brandConfig'
import {
  FAST_DECISIONS_IMAGES,
  FAST_DECISIONS_KINDS,
  type FastDecisionKind,
} from '@/config/quickActions'
import {useIsAuthorized} from '@/hooks'
import {operatorChat} from '@/platform/operatorChat'
import {rem, theme} from '@/theme'
import {FastDecision} from './FastDecision'
import {type FastDecisionPress, useFastDecisions} from './useFastDecisions'
import {useNaumenChatConfig} from './useNaumenChatConfig'

/** So many tiles fit beside each other on a phone. */
const TILES_IN_SIGHT = 4

/** Quick ways to what patients need most, as far as the brand and the clinic offer them. */
export function FastDecisions() {
  const {appInfo} = useAppInfo()
  const kinds = appInfo ? listKinds(appInfo) : []
  const isAuthorized = !!useIsAuthorized()
  const naumenChatConfig = useNaumenChatConfig()
  const press = useFastDecisions({appInfo, naumenChatConfig})
  if (!appInfo?.showFastButtonsOnMainPage) return null

  const isReady = (kind: FastDecisionKind) =>
    (kind !== 'chat' || isAuthorized) &&
    (kind !== 'naumenChat' || (!!operatorChat && !!naumenChatConfig))

  const tiles = kinds.filter(isReady).map(kind => {
    const Tile = kind === 'chat' ? ChatDecision : FastDecision
    return <Tile key={kind} kind={kind} onPress={press} />
  })

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {tiles.slice(0, TILES_IN_SIGHT)}
      <Later>{tiles.slice(TILES_IN_SIGHT)}</Later>
    </ScrollView>
  )
}

/** Shows once the operators' chat is known. */
function ChatDecision({kind, onPress}: {kind: FastDecisionKind; onPress: FastDecisionPress}) {
  const chatInfo = useChatInfo()
  return chatInfo && <FastDecision kind={kind} onPress={() => onPress(kind, chatInfo)} />
}

/** In the brand's order, with the way to a doctor first. */
export function listKinds(
  {maxBotAddress, showQrCodeAuth, showFastReportErrorButton, showChatWithOperator}: AppInfo,
  brandKinds: FastDecisionKind[] = brandConfig.fast_decisions ??
    Object.values(FAST_DECISIONS_KINDS),
): FastDecisionKind[] {
  const offers: Partial<Record<FastDecisionKind, boolean>> = {
    messengerMax: !!maxBotAddress,
    authWithQR: !!showQrCodeAuth,
    reportError: !!showFastReportErrorButton,
    naumenChat: !!showChatWithOperator,
  }
  const kinds = brandKinds.filter(kind => FAST_DECISIONS_IMAGES[kind] && (offers[kind] ?? true))
  const isAppointment = (kind: FastDecisionKind) => kind === 'appointment'
  return [...kinds.filter(isAppointment), ...kinds.filter(kind => !isAppointment(kind))]
}

const styles = StyleSheet.create({
  row: {flexGrow: 0, marginTop: rem(15)},
  content: {paddingVertical: rem(16), paddingHorizontal: theme.screenHSpace},
})
