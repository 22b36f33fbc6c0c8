import {useEffect, useEffectEvent, useRef} from 'react'
import {getActiveRouteFromState, navigationService, type TakePhotoOrVideoParams} from '@/scenes'
import {selectIsCallActive, setChatsState, useAppDispatch, useAppSelector} from '@/store'

/** Time for the chat to slide away before the page comes. */
const NAVIGATION_DELAY = 250

const getShownKey = () =>
  getActiveRouteFromState(navigationService.navigatorRef.current?.getRootState())?.key

/** Ways out of the chat to a screen. Back on the screen that lay under it, the chat is there again. */
export function useLeaveChat() {
  const dispatch = useAppDispatch()
  const isCallActive = useAppSelector(selectIsCallActive)
  const left = useRef<{key?: string; hasGone: boolean}>(undefined)
  const remember = () => {
    left.current = {key: getShownKey(), hasGone: false}
  }

  const follow = useEffectEvent(() => {
    if (!left.current) return
    if (getShownKey() !== left.current.key) left.current.hasGone = true
    else if (left.current.hasGone) {
      left.current = undefined
      // During a call the patient opens the chat from the call.
      if (!isCallActive) dispatch(setChatsState({isVisible: true, isMinimized: false}))
    }
  })
  useEffect(() => navigationService.navigatorRef.current?.addListener('state', () => follow()), [])

  return {
    openDoctor(doctorId: number, clinicId: number) {
      dispatch(setChatsState({isVisible: false, isMinimized: true}))
      remember()
      setTimeout(() => navigationService.navigate('Doctor', {doctorId, clinicId}), NAVIGATION_DELAY)
    },
    takePhotoOrVideo({onConfirmPhoto}: Pick<TakePhotoOrVideoParams, 'onConfirmPhoto'>) {
      dispatch(setChatsState({isVisible: false}))
      remember()
      navigationService.push('TakePhotoOrVideo', {onConfirmPhoto, popOnConfirm: true})
    },
  }
}
