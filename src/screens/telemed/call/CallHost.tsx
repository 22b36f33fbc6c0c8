import {useState} from 'react'
import {selectActiveConference, selectIsCallActive, useAppSelector} from '@/store'
import {CallSheet} from './CallSheet'

/** There is nothing of a call before the first one. After it the sheet stays, for the call's last steps. */
export function CallHost() {
  const isCallActive = useAppSelector(selectIsCallActive)
  const hasConference = !!useAppSelector(selectActiveConference)
  const [isWanted, setIsWanted] = useState(false)
  if ((isCallActive || hasConference) && !isWanted) setIsWanted(true)
  return isWanted && <CallSheet />
}
