/*
 * Sends the doctor call and, once it has gone through, swaps the flow for the success scene.
 */
import {$api, sendLetter, showApiError, useAppInfo} from '@/api'
import {useOneAtATime} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {type DoctorCallValues, toDoctorCallRequest} from './doctorCallValues'

export function useCallDoctorHome() {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const navigation = useNavigation()
  const {run, isStillHere} = useOneAtATime()
  const {mutateAsync, isPending} = $api.useMutation('post', '/clinic/doctorCall')

  const callDoctor = (values: DoctorCallValues) =>
    run(async () => {
      try {
        await sendLetter(() => mutateAsync({body: toDoctorCallRequest(values, t)}))
      } catch (error) {
        // The return keeps the patient in the flow after a failure.
        showApiError(error)
        return
      }
      // The wait may outlast the screen; without this check a late answer would navigate from
      // elsewhere.
      if (!isStillHere()) return
      // The flow is left before the push, so the success scene isn't part of what gets closed.
      navigation.leaveFlow()
      navigation.push('CallDoctorHomeSuccess', {
        title: t('CallDoctorHomeSuccess.title'),
        text: appInfo?.doctorCallText,
      })
    })

  return {callDoctor, isLoading: isPending}
}
