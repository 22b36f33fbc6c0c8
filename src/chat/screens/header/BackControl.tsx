/*
 * Draws the button at the start of a header bar, a fixed-size icon in a padded touch area; the
 * icon has no words, so the label names it.
 */
import {chatRem} from '../../theme/chatStyles'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatTouchable} from '../parts/ChatTouchable'

interface BackControlProps {
  icon: 'close' | 'arrow-back'
  label: string
  onPress: () => void
}

export const BackControl = ({icon, label, onPress}: BackControlProps) => (
  <ChatTouchable accessibilityLabel={label} onPress={onPress} style={controlStyle}>
    <ChatIcon name={icon} size={chatRem(25)} />
  </ChatTouchable>
)

const controlStyle = {paddingHorizontal: chatRem(16), paddingVertical: chatRem(10)}
