import {useState} from 'react'
import {useAppInfo, useUserInfo} from '@/api'
import brandConfig from '@/config/brandConfig'
import {NOTIFICATION_TYPES as TYPES} from '@/config/constants'
import {useTranslation} from '@/i18n'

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
  const groups: [NotificationGroupId, isOffered: boolean | undefined, types: string[]][] = [
    ['all', isEnabled.all, []],
    [
      'online',
      is_telemed_available && isTelemedAvailable,
      [TYPES.ONLINE_CONSULTATION, TYPES.ONLINE_CONSULTATION_HAS_BEGUN],
    ],
    [
      'mmk',
      isEnabled.mmk,
      [TYPES.MMK_REGISTRATION, TYPES.NEW_MMK_RECORD, TYPES.MMK_RECORD_CANCELED],
    ],
    [
      'visits',
      isEnabled.visits,
      [TYPES.ONLINE_CONSULTATION, TYPES.NEW_VISIT, TYPES.VISIT_CANCELED, TYPES.VISIT_UPDATES],
    ],
    ['recommendations', isRecommendationsEnabled, [TYPES.NEW_RECOMMENDATIONS]],
    [
      'other',
      isEnabled.other,
      [
        TYPES.OTHER,
        TYPES.NEW_ASSIGNMENTS,
        TYPES.NEW_DIRECTIONS,
        TYPES.INVOICE_PAID,
        TYPES.NEW_INVOICE,
        TYPES.QUESTIONNAIRE,
        ...(isRecommendationsEnabled ? [] : [TYPES.NEW_RECOMMENDATIONS]),
      ],
    ],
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
