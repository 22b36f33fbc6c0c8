import {useEffect, useRef} from 'react'
import {showFlashMessage} from '@/utils/flashMessage'
import {selectActiveRoom} from '../store/activeRoom'
import {useChatStore, useChatStoreApi} from '../store/ChatStoreContext'
import {getConferenceContactId, getTimeLeft} from '../store/conference'
import {type ConferenceState, ConferenceStateEnum} from '../store/records'
import {useChatTranslation} from '../texts/ChatLanguageProvider'
import type {ChatTexts} from '../texts/translate'
import {isGroup} from '../utils/rooms'
import {useChatNow} from './useChatNow'

const LAST_MINUTES = 3

export const getConferenceStateKey = (state: ConferenceState) =>
  `conferenceStateChanged.${state.toLowerCase()}` as keyof ChatTexts

/** Whether the call is with the other person of the open room. */
export const useIsWithConference = () =>
  useChatStore(state => {
    const room = selectActiveRoom(state)
    const counterpart = getConferenceContactId(state.user, state.conference.data)
    return !!room && !isGroup(room) && room.userId === counterpart
  })

/** Follows the video consultation, and announces its changes wherever the room itself doesn't. */
export function useConference() {
  const store = useChatStoreApi()
  const {t} = useChatTranslation()
  const conference = useChatStore(state => state.conference)
  const isWithConference = useIsWithConference()
  const {data, state} = conference
  const now = useChatNow(!!data)
  const timeLeftSeconds = getTimeLeft(conference, now.getTime())

  const announced = useRef(state)
  useEffect(() => {
    if (announced.current === state) return
    announced.current = state
    if (isWithConference) return
    showFlashMessage({text: t(getConferenceStateKey(state)), icon: 'info'})
  }, [state])

  const isEnding = !!data && timeLeftSeconds === LAST_MINUTES * 60
  useEffect(() => {
    if (!isEnding) return
    const minutes = t('time.minutes', {count: LAST_MINUTES})
    showFlashMessage({text: `${t('conferenceTimeLeft')} ${minutes}`, icon: 'info', duration: 6000})
  }, [isEnding])

  const setState = (conferenceState: ConferenceState) => () =>
    store.getState().setConference({conferenceData: data, conferenceState})

  return {
    conference,
    canJoinConference: isWithConference && state !== ConferenceStateEnum.INACTIVE,
    timeLeftSeconds,
    stopConference: setState(ConferenceStateEnum.INACTIVE),
    pauseConference: setState(ConferenceStateEnum.PAUSED),
  }
}
