/*
 * Shows a banner when the conference state in the store changes, and calls onPress when it is
 * pressed in a state that can be joined. An effect compares the state with the one told last.
 * ACTIVE and INACTIVE hide again after three seconds, while other states stay until a later change
 * or a press.
 */
import {useEffect, useRef, useState} from 'react'
import {getConferenceStateKey, useIsWithConference} from '../../hooks'
import {useChatStore} from '../../store/ChatStoreContext'
import {ConferenceStateEnum} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'

const {ACTIVE, INACTIVE, RESUMED} = ConferenceStateEnum
const SHOWN_FOR = 3000

/** Tells in the doctor's room that the consultation began, paused or ended. */
export function CallStatus({onPress}: {onPress: () => void}) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  const isWithConference = useIsWithConference()
  const state = useChatStore(({conference}) => conference.state)
  // Begins with the state found on mounting, so entering the room in the middle of a call shows no
  // banner.
  const told = useRef(state)
  const [isVisible, setIsVisible] = useState(false)

  useEffect(() => {
    if (told.current === state) return
    told.current = state
    setIsVisible(true)
    if (state !== ACTIVE && state !== INACTIVE) return
    const timer = setTimeout(() => setIsVisible(false), SHOWN_FOR)
    // If the state changes after one second, the old timer must not hide the new banner two
    // seconds later.
    return () => clearTimeout(timer)
  }, [state])

  if (!isVisible || !isWithConference) return null
  const canJoin = state === ACTIVE || state === RESUMED
  const text = t(getConferenceStateKey(state))
  const join = () => {
    // RESUMED has no timer, so the press itself has to take the banner away.
    setIsVisible(false)
    onPress()
  }
  return (
    <ChatTouchable
      enabled={canJoin}
      accessibilityLabel={text}
      onPress={join}
      style={[styles.banner, state === RESUMED && styles.resumed]}
    >
      <ChatIcon name="information-circle-outline" size={chatRem(20)} color="#fff" />
      <ChatText role="status" style={styles.text}>
        {text}
      </ChatText>
    </ChatTouchable>
  )
}

const useStyles = createChatStylesHook(colors => ({
  banner: {
    position: 'absolute',
    top: chatRem(10),
    alignSelf: 'center',
    width: chatRem(300),
    minHeight: chatRem(50),
    flexDirection: 'row',
    alignItems: 'center',
    gap: chatRem(10),
    padding: chatRem(10),
    borderRadius: chatRem(15),
    backgroundColor: '#5F6368',
  },
  resumed: {backgroundColor: colors.green},
  text: {flex: 1, color: '#fff'},
}))
