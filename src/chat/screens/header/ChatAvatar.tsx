/*
 * Draws a round picture of a room over the first letter of its name, so the letter stays visible
 * when the room has no picture. The store gives the address put before the picture's path and the
 * current typing state, which together with the room's online flag picks the dot.
 */
import {StyleSheet, View} from 'react-native'
import {Image} from '@/primitives/image'
import {useChatStore} from '../../store/ChatStoreContext'
import type {ChatRoom} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {findPicture, getChatName, isGroup} from '../../utils/rooms'
import {ChatText} from '../parts/ChatText'

/** The same in the light and the dark theme. */
const TYPING_DOT = '#ff4444'
const ONLINE_DOT = '#34C5A2'

/** The picture of the other side, with a dot while they are there or write. */
export function ChatAvatar({room, size = 40}: {room: ChatRoom; size?: number}) {
  const {colors} = useChatTheme()
  const language = useChatTranslation()
  const baseAddress = useChatStore(state => state.baseURLApi)
  // Typing counts only when its userId is this room's, so somebody writing in another room lights
  // no dot here.
  const isTyping = useChatStore(
    ({typing}) => !isGroup(room) && !!typing?.contactId && typing.userId === room.userId,
  )
  const path = findPicture(room)
  // Typing wins over being online, so a room that is both gets the red dot. A group gets neither.
  const dot = isTyping ? TYPING_DOT : !isGroup(room) && room.online ? ONLINE_DOT : undefined

  // The dot sits beside the circle and not in it, because the circle's hidden overflow would clip
  // it.
  return (
    // The name is read beside it.
    <View aria-hidden style={{width: size, height: size}}>
      <View
        style={[
          styles.circle,
          {width: size, height: size, borderRadius: size / 2, backgroundColor: colors.basedBlue},
        ]}
      >
        <ChatText style={[styles.letter, {fontSize: size / 2}]}>
          {getChatName(room, language).slice(0, 1)}
        </ChatText>
        {!!path && (
          <Image
            source={{uri: `${baseAddress}${path}`}}
            contentFit="cover"
            style={styles.picture}
          />
        )}
      </View>
      {dot && <View style={[styles.dot, {backgroundColor: dot, borderColor: colors.white}]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  circle: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  letter: {color: '#fff'},
  picture: {position: 'absolute', width: '100%', height: '100%'},
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
  },
})
