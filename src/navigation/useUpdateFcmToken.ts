import {useEffect} from 'react'
import {$api} from '@/api'
import {getOwnPushToken} from '@/session'
import {useIsAuthorized} from '@/store'

/** Tells the server where to send this patient's push messages. */
export function useUpdateFcmToken() {
  const isAuthorized = useIsAuthorized()
  const {mutateAsync: setAppInstanceId} = $api.useMutation('post', '/auth/setAppInstanceId')

  useEffect(() => {
    if (!isAuthorized) return

    const sendToken = async () => {
      const appInstanceId = await getOwnPushToken()
      if (appInstanceId) await setAppInstanceId({body: {appInstanceId}})
    }
    // The next start sends it again.
    sendToken().catch(() => {})
  }, [isAuthorized])
}
