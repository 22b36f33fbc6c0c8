import {useEffect} from 'react'
import {selectIsCallActive, setCallStatusHeight, useAppDispatch, useAppSelector} from '@/store'
import {RunningCallBar} from './RunningCallBar'

/** While a call runs it lies over the top of the app, and leads back to the call. */
export function CallStatusBar() {
  const dispatch = useAppDispatch()
  const isCallActive = useAppSelector(selectIsCallActive)
  useEffect(() => {
    if (!isCallActive) dispatch(setCallStatusHeight(0))
  }, [isCallActive, dispatch])
  return isCallActive && <RunningCallBar />
}
