import {Text, type TextProps} from 'react-native'
import {useChatTheme} from '../../theme/ChatThemeProvider'

/** A text in the theme's colour, unless its style has another. */
export function ChatText({style, ...textProps}: TextProps) {
  const {colors} = useChatTheme()
  return <Text {...textProps} style={[{color: colors.black}, style]} />
}
