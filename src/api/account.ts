import {logOut, useAppDispatch} from '@/store'
import {$api} from './client'

/** Deletes the account at the clinic, and then signs out here. */
export function useDeleteAccount() {
  const dispatch = useAppDispatch()
  const {mutateAsync, isPending} = $api.useMutation('delete', '/auth/userAccount')

  const deleteUserAccount = async () => {
    await mutateAsync({})
    dispatch(logOut())
  }
  return {deleteUserAccount, isLoading: isPending}
}
