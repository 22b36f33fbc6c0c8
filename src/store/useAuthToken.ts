import {parseJwt} from '@/storage/parseJwt'
import {useAppSelector} from './hooks'
import {selectTokens} from './profile'

/** A token that can't be read counts as expired. */
const isExpired = (token: string | null) => {
  const payload = parseJwt(token ?? '')
  return !payload || Number(payload.exp) < Math.floor(Date.now() / 1000)
}

export function useAuthToken() {
  const {authToken} = useAppSelector(selectTokens)
  return {authToken, isExpired: () => isExpired(authToken)}
}
