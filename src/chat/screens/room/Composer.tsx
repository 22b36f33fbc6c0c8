/*
 * Draws the row for writing a message: attach button, growing text field and send button. The
 * parent holds the text, gets each change through onChangeText and is only told by onSend that it
 * should go out. Without permission both buttons disappear and the field is locked, whereas being
 * offline only disables sending, so that a draft can still be written.
 */
import {useContext} from 'react'
import {TextInput, View} from 'react-native'
import {growingField} from '@/primitives/growingField'
import {noFocusRing} from '@/primitives/noFocusRing'
import {SocketContext} from '../../hooks'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatTouchable} from '../parts/ChatTouchable'

interface ComposerProps {
  text: string
  onChangeText: (text: string) => void
  onSend: () => void
  onAttach: () => void
  /** The clinic's rules let the patient write now. */
  isAllowed: boolean
}

export function Composer({text, onChangeText, onSend, onAttach, isAllowed}: ComposerProps) {
  const {t} = useChatTranslation()
  const {colors, colorScheme} = useChatTheme()
  const styles = useStyles()
  const {isOnline} = useContext(SocketContext)
  // Blank text doesn't count: three spaces keep the button off, " hi " turns it on. The trimmed
  // form is only tested here, and the parent's text keeps its spaces.
  const canSend = isAllowed && isOnline && !!text.trim()
  // Also serves as the field's label for screen readers, so they hear why writing is off.
  const placeholder = t(isAllowed ? 'INPUT_MESSAGE' : 'INPUT_MESSAGE_DISABLED')

  return (
    <View style={styles.bar}>
      {isAllowed && (
        <ChatTouchable accessibilityLabel={t('attach')} onPress={onAttach} style={styles.button}>
          <ChatIcon name="attach" size={chatRem(25)} color={colors.darkGrey} />
        </ChatTouchable>
      )}
      <TextInput
        multiline
        editable={isAllowed}
        keyboardAppearance={colorScheme}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.darkGrey}
        // While writing isn't allowed, the placeholder says why. The typed text is kept as a draft.
        value={isAllowed ? text : ''}
        onChangeText={onChangeText}
        style={[styles.input, growingField, noFocusRing, !isAllowed && styles.disabled]}
      />
      {isAllowed && (
        <ChatTouchable
          accessibilityLabel={t('send')}
          enabled={canSend}
          onPress={onSend}
          style={styles.button}
        >
          <ChatIcon name="send" size={chatRem(23)} color={canSend ? colors.basedBlue : SEND_OFF} />
        </ChatTouchable>
      )}
    </View>
  )
}

/** Pale on every background, so that the button looks disabled. */
const SEND_OFF = '#B2B6C2'

/**
 * One line of 20 with a padding of 14 above and below makes 48, the height of the buttons. The
 * field grows up to 120, which is room for about four and a half lines, and flex-end keeps the
 * buttons beside the last one.
 */
const useStyles = createChatStylesHook(colors => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderTopWidth: 1,
    borderColor: colors.extraLightBlue,
    backgroundColor: colors.white,
  },
  button: {
    width: chatRem(48),
    height: chatRem(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
  input: {
    flex: 1,
    minHeight: chatRem(48),
    maxHeight: chatRem(120),
    paddingVertical: chatRem(14),
    fontSize: chatRem(16),
    lineHeight: chatRem(20),
    color: colors.black,
  },
  disabled: {textAlign: 'center'},
}))
