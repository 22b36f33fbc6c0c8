import {useState} from 'react'
import {selectActiveConference, selectIsCallActive, useAppSelector} from '@/store'
import {CallSheet} from './CallSheet'

/** Mounts the sheet with the first call. It stays mounted, since a call needs some steps to end. */
export function CallHost() {
  const isCallActive = useAppSelector(selectIsCallActive)
  const hasConference = !!useAppSelector(selectActiveConference)
  const [isWanted, setIsWanted] = useState(false)
  if ((isCallActive || hasConference) && !isWanted) setIsWanted(true)
  return isWanted && <CallSheet />
}
