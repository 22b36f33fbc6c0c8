import Ionicons from '@expo/vector-icons/Ionicons'
import type {ComponentProps} from 'react'
import {useChatTheme} from '../../theme/ChatThemeProvider'

export type ChatIconName = ComponentProps<typeof Ionicons>['name']

interface ChatIconProps {
  name: ChatIconName
  size: number
  color?: string
}

/** Screen readers skip it: its button or the text beside it has a name. */
export function ChatIcon({color, ...iconProps}: ChatIconProps) {
  const {colors} = useChatTheme()
  return <Ionicons aria-hidden {...iconProps} color={color ?? colors.basedBlue} />
}
