import {Text, type TextProps} from 'react-native'
import {useChatTheme} from '../../theme/ChatThemeProvider'

/** A text of the chat, in the colour of its ground. */
export function ChatText({style, ...textProps}: TextProps) {
  const {colors} = useChatTheme()
  return <Text {...textProps} style={[{color: colors.black}, style]} />
}
