import {useQuery} from '@tanstack/react-query'
import {useIsAuthorized} from '@/store'
import {readAnswer} from './answer'
import {useAppInfo} from './appInfo'
import {$api, fetchClient} from './client'
import {useOwnerRead} from './ownerRead'
import {STALE_TIME} from './queryClient'

/** The group of the clinic's chat in which operators talk to the chosen patient. */
export function useChatInfo() {
  const isAuthorized = !!useIsAuthorized()
  const {appInfo} = useAppInfo()
  const {owner, isOwnerKnown} = useOwnerRead()
  const isOn = isAuthorized && isOwnerKnown && !!appInfo?.showChatWithOperator
  const {data} = $api.useQuery(
    'get',
    '/chat/operatorInfo',
    {params: {query: owner}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled: isOn},
  )
  return isOn ? data : undefined
}

const TOKEN_LIFETIME = 10 * 60 * 1000

/** Opens the operators' own service to the patient. */
export function useNaumenApiChatToken() {
  const {data} = useQuery({
    queryKey: ['naumenApiChatToken'],
    queryFn: async () => (await readAnswer(fetchClient.GET('/naumenApi/chatToken'))) ?? null,
    staleTime: TOKEN_LIFETIME,
  })
  return data?.token
}
