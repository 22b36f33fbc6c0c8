/*
 * Renders a person either as the heading that opens the picker or as a row within its list. The
 * person's profile is queried here by number and clinic, and supplies the photo, the name and the
 * card number. `isMmkPicker` switches between the two looks: the heading has a short name on one
 * line and an arrow, the row a full name and the card. A placeholder stands in while the person or
 * the profile isn't known yet.
 */
import {View} from 'react-native'
import {$api, isOwnerParent, type MmkOwner, STALE_TIME, useAppInfo, useMmkLinkedList} from '@/api'
import type {UserInfo} from '@/api/schema'
import {Avatar, Skeleton, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {selectReloginProcess, useAppSelector} from '@/store'
import {AppText, createStylesHook, rem, TavIcon} from '@/theme'
import {toFullName} from '@/utils/text'

interface MmkPickerListItemProps {
  /** Absent until it is known who is chosen. */
  item?: MmkOwner
  onPress: (owner: MmkOwner) => void
  /** The row of whoever is chosen. */
  isCurrent?: boolean
  /** The heading that opens the list. */
  isMmkPicker?: boolean
}

/** One person of the account. */
export function MmkPickerListItem({
  item,
  onPress,
  isCurrent = false,
  isMmkPicker = false,
}: MmkPickerListItemProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  // With one person there is nothing to choose: the press is disabled, the button role is dropped
  // and the heading has no arrow.
  const hasChoice = useMmkLinkedList().data.length > 1
  const isClinicChanging = useAppSelector(state => selectReloginProcess(state).isInProcess)
  const getName = useOwnerName(isMmkPicker)
  // Only the first of the person's clinics is asked. `dataUpdatedAt` becomes the photo's cache
  // key, so the key changes whenever the profile has been read again.
  const {
    data: user,
    isLoading,
    dataUpdatedAt,
  } = $api.useQuery(
    'get',
    '/user/info',
    {params: {query: {mmkId: item?.number, clinicId: item?.clinicIds[0], withPhoto: true}}},
    {staleTime: STALE_TIME.USER_PROFILE, enabled: !!item},
  )

  // During a change of clinic the placeholder hides a profile that may belong to the former one. A
  // failed read doesn't end here: `user` is then undefined, and the row is rendered with the name
  // from the list.
  if (!item || isLoading || isClinicChanging) return <OwnerSkeleton />
  const cardNumber = user?.mmkList?.[0]?.ppid

  return (
    <TouchableOpacity
      enabled={hasChoice && !isCurrent}
      accessibilityRole={hasChoice ? 'button' : 'none'}
      accessibilityState={{selected: isCurrent}}
      onPress={() => onPress(item)}
      style={styles.row}
    >
      <Avatar isAuthTokenRequired url={user?.photoUrl} cacheKey={String(dataUpdatedAt)} />
      <View style={[styles.texts, isMmkPicker && styles.headerTexts]}>
        <AppText
          type={isMmkPicker ? 'h1' : 'h4'}
          // Relatives often differ only in the last part of the name.
          numberOfLines={isMmkPicker ? 1 : 2}
          // A heading is large as it is, and larger letters would cut the name.
          maxFontSizeMultiplier={isMmkPicker ? 1.1 : undefined}
          style={styles.name}
        >
          {getName(item, user)}
        </AppText>
        {!isMmkPicker && !!cardNumber && (
          <AppText type="bodySecondary">
            {t('Profile.card')} №<AppText style={styles.cardNumber}>{cardNumber}</AppText>
          </AppText>
        )}
        {isMmkPicker && hasChoice && <TavIcon name="arrowDownSharp" style={styles.arrow} />}
      </View>
      {isCurrent && (
        <View style={styles.badge}>
          <TavIcon name="check" style={styles.check} />
        </View>
      )}
    </TouchableOpacity>
  )
}

/** An account of a pet clinic belongs to nobody in particular; its cards are the pets. */
function useOwnerName(isShort: boolean) {
  const {t} = useTranslation()
  const {isPetClinic} = useAppInfo()
  return ({number, name}: MmkOwner, user?: UserInfo) => {
    // Comes before the check for a missing profile, so the account of a pet clinic gets this label
    // even when its record couldn't be read.
    if (isPetClinic && isOwnerParent(number)) return t('anonymously.pet')
    // Somebody whose record can't be read can still be chosen.
    if (!user) return name
    if (!isShort) return toFullName(user)
    // First name 'A' and last name 'B' give "A B", or "B A" in a pet clinic. `reverse` changes the
    // array in place, which is harmless since it is built anew for each call. A missing part is
    // filtered out and leaves no stray space.
    const names = [user.firstName, user.lastName]
    return (isPetClinic ? names.reverse() : names).filter(Boolean).join(' ')
  }
}

/**
 * Shares the row's style, and with it the minimum height, so the layout moves little when the
 * person appears.
 */
function OwnerSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Skeleton width={rem(30)} height={rem(30)} borderRadius={rem(15)} />
      <Skeleton width={rem(200)} height={rem(20)} borderRadius={rem(10)} />
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(16),
    minHeight: rem(44),
    paddingTop: rem(8),
    paddingRight: rem(16),
  },
  texts: {flex: 1},
  headerTexts: {flexDirection: 'row', alignItems: 'center', gap: rem(8)},
  name: {flexShrink: 1},
  cardNumber: {color: colors.basedBlue},
  arrow: {fontSize: rem(12), color: colors.black},
  badge: {
    width: rem(20),
    height: rem(20),
    borderRadius: rem(10),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.extraLightBlue,
  },
  check: {fontSize: rem(10), color: colors.basedBlue},
}))
