import {useEffect, useRef} from 'react'
import {getActiveRouteFromState, navigationService} from '@/scenes'
import {setChatsState, useAppDispatch} from '@/store'

/** Lets the chat give way before the page comes. */
const NAVIGATION_DELAY = 250

const getShownKey = () =>
  getActiveRouteFromState(navigationService.navigatorRef.current?.getRootState())?.key

/** Shrinks the chat and opens the doctor's page. On the way back the chat is there again. */
export function useLeaveForDoctor() {
  const dispatch = useAppDispatch()
  const left = useRef<{key?: string; hasGone: boolean}>(undefined)

  useEffect(() => {
    const watch = () => {
      if (!left.current) return
      const isBack = getShownKey() === left.current.key
      if (!isBack) left.current.hasGone = true
      else if (left.current.hasGone) {
        left.current = undefined
        dispatch(setChatsState({isVisible: true, isMinimized: false}))
      }
    }
    return navigationService.navigatorRef.current?.addListener('state', watch)
  }, [dispatch])

  return (doctorId?: number, clinicId?: number) => {
    if (doctorId === undefined || clinicId === undefined) return
    dispatch(setChatsState({isVisible: false, isMinimized: true}))
    left.current = {key: getShownKey(), hasGone: false}
    setTimeout(() => navigationService.navigate('Doctor', {doctorId, clinicId}), NAVIGATION_DELAY)
  }
}
