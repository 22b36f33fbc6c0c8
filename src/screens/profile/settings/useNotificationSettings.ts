/*
 * Reads the owner's notification settings and saves them one toggle at a time. Toggles are chained
 * on lastWrite, so a write starts after the one before it has ended and builds on the list which
 * that one left in the cache.
 */
import {useRef} from 'react'
import {
  $api,
  invalidate,
  QueryKeys,
  qk,
  queryClient,
  STALE_TIME,
  useGetErrorMessage,
  useOwnerRead,
} from '@/api'
import type {NotificationSettingItem} from '@/api/schema'
import {useTranslation} from '@/i18n'
import {showFlashMessage} from '@/utils/flashMessage'

const isSame = (one: NotificationSettingItem, other: NotificationSettingItem) =>
  one.recordType === other.recordType && one.notificationType === other.notificationType

export function useNotificationSettings() {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const {owner, isOwnerKnown, toOwnerRead} = useOwnerRead()
  const {mmkId} = owner
  const query = {mmkId}
  const read = $api.useQuery(
    'get',
    '/user/notificationSettings',
    {params: {query}},
    {staleTime: STALE_TIME.USER_PROFILE, enabled: isOwnerKnown},
  )
  const {mutateAsync} = $api.useMutation('post', '/user/notificationSettings')
  const lastWrite = useRef(Promise.resolve())

  const write = async (item: NotificationSettingItem) => {
    // The whole list is sent, so each change must contain the one before it.
    const key = [...qk.notificationSettings, {params: {query}}]
    // Read when the write's turn comes, since read.data belongs to the render in which the toggle
    // was pressed and may lack the writes that went before.
    const held = queryClient.getQueryData<NotificationSettingItem[]>(key) ?? read.data ?? []
    // Also ends here while nothing has loaded, so an empty list is never sent.
    if (!held.some(other => isSame(item, other))) return
    const settings = held.map(other => (isSame(item, other) ? item : other))
    try {
      await mutateAsync({body: {mmkId, settings}})
      // Done before the next write in the chain begins. With the refetch alone, that write could
      // send the old list and undo this one.
      queryClient.setQueryData(key, settings)
      invalidate(QueryKeys.notificationSettings)
    } catch (error) {
      // Caught here to keep the chain going: a rejected lastWrite would skip the writes after it.
      showFlashMessage({text: getErrorMessage(error) ?? t('errors.error'), kind: 'danger'})
    }
  }

  const toggleSetting = (item: NotificationSettingItem) => {
    lastWrite.current = lastWrite.current.then(() => write(item))
    return lastWrite.current
  }

  return {...toOwnerRead(read), toggleSetting}
}
