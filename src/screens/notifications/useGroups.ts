import {useState} from 'react'
import {useAppInfo, useUserInfo} from '@/api'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {listKindsOf} from '@/store'

export const NOTIFICATION_GROUP_IDS = {
  ALL: 'all',
  ONLINE: 'online',
  ASSIGNMENTS: 'assignments',
  DIRECTIONS: 'directions',
  RECOMMENDATIONS: 'recommendations',
  VISITS: 'visits',
  MMK: 'mmk',
  OTHER: 'other',
} as const
export type NotificationGroupId =
  (typeof NOTIFICATION_GROUP_IDS)[keyof typeof NOTIFICATION_GROUP_IDS]

const {is_notification_type_enabled: isEnabled, is_telemed_available} = brandConfig.abilities

interface Offers {
  isTelemedAvailable: boolean
  isRecommendationsEnabled: boolean
}

/** The groups that brand, clinic and patient have, with the types that each stands for. */
export function listGroups({isTelemedAvailable, isRecommendationsEnabled}: Offers) {
  const recommendations = listKindsOf('recommendations')
  const others = listKindsOf('other')
  const groups: [NotificationGroupId, isOffered: boolean | undefined, types: string[]][] = [
    ['all', isEnabled.all, []],
    ['online', is_telemed_available && isTelemedAvailable, listKindsOf('online')],
    ['mmk', isEnabled.mmk, listKindsOf('mmk')],
    ['visits', isEnabled.visits, listKindsOf('visits')],
    ['recommendations', isRecommendationsEnabled, recommendations],
    ['other', isEnabled.other, isRecommendationsEnabled ? others : [...others, ...recommendations]],
  ]
  return groups.filter(([, isOffered]) => isOffered).map(([id, , items]) => ({id, items}))
}

/** What the list of notifications can be narrowed to. */
export function useGroups() {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const {isTelemedAvailable} = useUserInfo()
  const [groupId, setGroupId] = useState<NotificationGroupId>('all')
  const groups = listGroups({
    isTelemedAvailable,
    isRecommendationsEnabled: !!appInfo?.isRecommendationsEnabled,
  }).map(group => ({...group, title: t(`notificationGroups.${group.id}`)}))

  return {
    groups,
    groupId,
    types: groups.find(({id}) => id === groupId)?.items ?? [],
    setGroupId: (id?: NotificationGroupId) => setGroupId(id ?? 'all'),
  }
}
