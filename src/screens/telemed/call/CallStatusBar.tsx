import {useEffect} from 'react'
import {selectIsCallActive, setCallStatusHeight, useAppDispatch, useAppSelector} from '@/store'
import {RunningCallBar} from './RunningCallBar'

/** A bar at the top of the app while a call runs. It leads back to the call. */
export function CallStatusBar() {
  const dispatch = useAppDispatch()
  const isCallActive = useAppSelector(selectIsCallActive)
  useEffect(() => {
    if (!isCallActive) dispatch(setCallStatusHeight(0))
  }, [isCallActive, dispatch])
  return isCallActive && <RunningCallBar />
}
