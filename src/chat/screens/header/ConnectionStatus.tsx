/*
 * Draws a low line with a spinner and a text, or nothing when there is no status. The status is
 * also the end of the translation key, so a new value needs its own text under connectionStatus.
 */
import {ActivityIndicator, View} from 'react-native'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {ChatText} from '../parts/ChatText'

/** Under a title, while what is shown may be old. */
export function ConnectionStatus({status}: {status?: 'updating' | 'connecting'}) {
  const {t} = useChatTranslation()
  const {colors} = useChatTheme()
  const styles = useStyles()
  // Stands after the hooks, because React needs the same hooks in the same order on each render.
  if (!status) return null
  return (
    <View style={styles.status}>
      <ActivityIndicator size="small" color={colors.grey} style={styles.smallSpinner} />
      <ChatText role="status" maxFontSizeMultiplier={1.2} style={styles.text}>
        {t(`connectionStatus.${status}`)}
      </ChatText>
    </View>
  )
}

const useStyles = createChatStylesHook(colors => ({
  status: {flexDirection: 'row', alignItems: 'center', gap: 4, height: chatRem(14)},
  text: {fontSize: chatRem(11), lineHeight: chatRem(14), color: colors.darkGrey},
  smallSpinner: {transform: [{scale: 0.65}]},
}))
