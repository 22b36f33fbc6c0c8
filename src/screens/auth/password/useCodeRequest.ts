import {useState} from 'react'
import {$api, type ConfirmationCodeInfo} from '@/api'

/** Has a code sent that allows to change the password, and keeps how the last one was sent. */
export function useCodeRequest() {
  const {mutateAsync, isPending} = $api.useMutation('post', '/auth/initPasswordChanging')
  const [confirmationCodeInfo, setConfirmationCodeInfo] = useState<ConfirmationCodeInfo>()

  const requestCode = async (login: string) =>
    setConfirmationCodeInfo(await mutateAsync({body: {login}}))

  return {requestCode, isPending, confirmationCodeInfo}
}
