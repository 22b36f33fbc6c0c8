import {useEffect} from 'react'
import {$api} from '@/api'
import {selectReloginProcess, useAppSelector, useIsAuthorized} from '@/store'
import {getOwnPushToken} from './pushToken'

/** Tells the server where to send this patient's push messages. Each clinic keeps it with its own session. */
export function useUpdateFcmToken() {
  const isClinicChanging = useAppSelector(state => selectReloginProcess(state).isInProcess)
  const hasSession = useIsAuthorized() && !isClinicChanging
  const {mutateAsync: setAppInstanceId} = $api.useMutation('post', '/auth/setAppInstanceId')

  useEffect(() => {
    if (!hasSession) return

    const sendToken = async () => {
      const appInstanceId = await getOwnPushToken()
      if (appInstanceId) await setAppInstanceId({body: {appInstanceId}})
    }
    // The next start sends it again.
    sendToken().catch(() => {})
  }, [hasSession])
}
