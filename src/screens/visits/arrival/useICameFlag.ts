import {$api, invalidate, QueryKeys} from '@/api'
import {useOneAtATime} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'

/** Tells the doctor that the patient has come. */
export function useICameFlag(visitId: number, clinicId?: number) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {run, isStillHere} = useOneAtATime()
  const report = $api.useMutation('post', '/visit/sendICameNotification')

  const sendICameFlag = () =>
    run(async () => {
      try {
        await report.mutateAsync({body: {visitId, clinicId, flagValue: true, comment: ''}})
      } catch {
        // The patient can press the button again, or tell the reception.
        return
      }
      invalidate(QueryKeys.appointments)
      if (!isStillHere()) return
      navigation.leaveFlow()
      navigation.navigate('HomeStack', {
        screen: 'SuccessScreen',
        params: {text: t('VisitInfo.cameSuccess'), headerShown: false},
      })
    })

  return {isSendingICameFlag: report.isPending, sendICameFlag}
}
