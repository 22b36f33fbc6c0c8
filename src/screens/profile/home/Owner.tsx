/*
 * Draws one person of the account as a card that can be tapped, with photo, name and card number.
 * The details are read by person and clinic, and a skeleton of the same width holds the place
 * during the first load. If that read fails, the card still stands with the name it was given and
 * an empty line for the number. A tap opens the editor for this same person, whoever is chosen at
 * the moment.
 */
import {StyleSheet, View} from 'react-native'
import {$api, isOwnerParent, STALE_TIME, useAppInfo} from '@/api'
import type {UserInfo} from '@/api/schema'
import {Avatar, Skeleton, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, useTheme} from '@/theme'
import {toFullName} from '@/utils/text'
import {useOpenEditProfile} from './useOpenEditProfile'

interface OwnerProps {
  mmkId: string
  /** Shown alone when the rest can't be read. */
  name: string
  /**
   * Part of the query, so the same person at another clinic is read and cached apart.
   */
  clinicId?: number
  width: number
}

/** One person of the account. */
export function Owner({mmkId, name, clinicId, width}: OwnerProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const openEditProfile = useOpenEditProfile()
  // Called before the early return below, because hooks must run in the same order at each render.
  // The function it gives back needs loaded data, so the card calls it only when there is some.
  const getName = useOwnerName(mmkId)
  // `dataUpdatedAt` moves with each successful read and goes to the avatar as its cache key, so
  // the key changes after a fresh read even when the photo's address stays the same.
  const {data, isLoading, dataUpdatedAt} = $api.useQuery(
    'get',
    '/user/info',
    {params: {query: {mmkId, clinicId, withPhoto: true}}},
    {staleTime: STALE_TIME.USER_PROFILE},
  )

  if (isLoading) return <OwnerSkeleton width={width} />
  // Only the first entry counts. With no data, no list or an empty list this is undefined, and the
  // line under the name is left blank.
  const cardNumber = data?.mmkList?.[0]?.ppid

  return (
    <View style={{width}}>
      <TouchableOpacity onPress={() => openEditProfile(mmkId)} style={styles.card}>
        <Avatar
          url={data?.photoUrl}
          photo={data?.photo}
          isAuthTokenRequired
          cacheKey={String(dataUpdatedAt)}
          style={styles.photo}
        />
        <View style={styles.texts}>
          <AppText type="h4" numberOfLines={2}>
            {data ? getName(data) : name}
          </AppText>
          <AppText type="bodySecondary" style={{color: colors.black}}>
            {cardNumber ? `${t('Profile.card')} №${cardNumber}` : ''}
          </AppText>
        </View>
      </TouchableOpacity>
    </View>
  )
}

/** An account of a pet clinic belongs to nobody in particular; its cards are the pets. */
function useOwnerName(mmkId: string) {
  const {t} = useTranslation()
  const {isPetClinic} = useAppInfo()
  return (owner: UserInfo) => {
    if (!isPetClinic) return toFullName(owner)
    if (isOwnerParent(mmkId)) return t('anonymously.pet')
    // Empty parts are dropped before joining, so a pet with no last name and the first name "Rex"
    // is shown as "Rex", without a leading space.
    return [owner.lastName, owner.firstName].filter(Boolean).join(' ')
  }
}

/**
 * Uses the card style of the loaded card, so the paddings agree when one takes the place of the
 * other. The width comes from the caller for the same reason.
 */
export const OwnerSkeleton = ({width}: {width: number}) => (
  <View style={[styles.card, {width}]}>
    <Skeleton width={rem(48)} height={rem(48)} borderRadius={rem(24)} speed={1500} />
    <View style={styles.lines}>
      <Skeleton width={120} height={20} speed={1500} />
      <Skeleton width={150} height={16} speed={1500} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    paddingHorizontal: rem(16),
    paddingTop: rem(20),
    paddingBottom: rem(31),
  },
  photo: {width: rem(48), height: rem(48), borderRadius: rem(24)},
  texts: {flex: 1},
  lines: {gap: 8},
})
