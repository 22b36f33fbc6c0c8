/*
 * Lists the sessions of the account and lets the patient end any but the one in use. The current
 * session is found by comparing ids with the one inside the stored token. Each row sends its own
 * sign-out and then has the shared list read again, so the row greys out at once and leaves when
 * the new list comes without it.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useState} from 'react'
import {View} from 'react-native'
import {$api, invalidate, QueryKeys, STALE_TIME} from '@/api'
import type {AuthSession, ParsedUserAgent} from '@/api/schema'
import {ContentList, RefreshControl, TextButton} from '@/components'
import {useOneAtATime} from '@/hooks'
import {useTranslation} from '@/i18n'
import {noteOtherButtons} from '@/primitives/secondTap'
import {parseJwt} from '@/storage/parseJwt'
import {selectTokens, useAppSelector} from '@/store'
import {AppText, createStylesHook, rem, theme, useTheme} from '@/theme'
import {describeDevice} from './describeDevice'

/** Where the account is signed in. */
export function SignedInDevicesScreen() {
  const {authToken} = useAppSelector(selectTokens)
  // `jti` is the token's unique id, and the sessions carry the same kind of id. Without a token
  // this is undefined, and no row is marked as current.
  const currentId = authToken ? parseJwt(authToken)?.jti : undefined
  const {data, error, isFetching, refetch} = $api.useQuery(
    'get',
    '/auth/sessions',
    {},
    {staleTime: STALE_TIME.DYNAMIC_DATA},
  )

  // Read again at each opening: a device may have been signed out elsewhere.
  const readAnew = useEffectEvent(() => refetch())
  // The stale time alone would let a recent answer stand at a new opening. The effect event keeps
  // `refetch` out of the dependencies, so this runs at mounting and not at each render.
  useEffect(() => {
    readAnew()
  }, [])

  // When a device goes, the next one's button moves under the finger.
  useLayoutEffect(noteOtherButtons, [data?.length])

  // One fetching flag feeds two signs: without data it is the first load and the list shows its
  // loading state, with data it is the spinner of the pull to refresh.
  return (
    <ContentList
      items={data}
      keyExtractor={({jti}) => jti}
      renderItem={({item}) => (
        <SessionsListItem session={item} isCurrent={item.jti === currentId} />
      )}
      isLoading={isFetching && !data}
      error={error}
      onRetry={refetch}
      refreshControl={<RefreshControl refreshing={isFetching && !!data} onRefresh={refetch} />}
    />
  )
}

function SessionsListItem({session, isCurrent}: {session: AuthSession; isCurrent: boolean}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {run} = useOneAtATime()
  // Local to the row, because the list still holds this session until it has been read again. It
  // hides the button in the meantime, so a finished sign-out isn't offered a second time.
  const [isSignedOut, setIsSignedOut] = useState(false)
  const {mutateAsync, isPending} = $api.useMutation('delete', '/auth/session')

  const signOut = () =>
    run(async () => {
      try {
        // Throws when the request fails, which skips the next line and leaves the row active.
        await mutateAsync({body: {jti: session.jti}})
        setIsSignedOut(true)
      } catch {
        // The button comes back, and the patient can try again.
      }
      // Also after a failure: when only the answer got lost, the device is no longer there.
      invalidate(QueryKeys.authSessions)
    })

  // The current session gets no button here, so this screen can't end the session it is running
  // in.
  return (
    <View style={styles.row}>
      <DeviceName userAgent={session.userAgent} isCurrent={isCurrent} isActive={!isSignedOut} />
      {!isCurrent && !isSignedOut && (
        <TextButton
          isLoading={isPending}
          onPress={signOut}
          textType="bodySecondary"
          style={[styles.button, {backgroundColor: colors.extraLightBlue}]}
        >
          {t('SignedInDevices.signOut')}
        </TextButton>
      )}
    </View>
  )
}

interface DeviceNameProps {
  userAgent?: ParsedUserAgent | null
  isCurrent: boolean
  /**
   * False once the session has been signed out; the name is then greyed.
   */
  isActive: boolean
}

/**
 * A missing or unrecognised user agent gets a general label, so a row isn't left without a name.
 * The caption for the current device comes below it and leaves the name itself unchanged.
 */
function DeviceName({userAgent, isCurrent, isActive}: DeviceNameProps) {
  const {t} = useTranslation()
  const {colors, colorsLightTheme} = useTheme()
  const styles = useStyles()
  return (
    <View style={styles.name}>
      <AppText
        type="bodySecondary"
        style={{color: isActive ? colors.black : colorsLightTheme.lightGrey}}
      >
        {describeDevice(userAgent) || t('SignedInDevices.unknownDevice')}
      </AppText>
      {isCurrent && <AppText type="caption">{t('SignedInDevices.currentDevice')}</AppText>}
    </View>
  )
}

/**
 * The name takes all the free width and the button keeps its own, so a long device name wraps
 * instead of pushing the button out. The minimum height keeps rows with and without a button
 * alike.
 */
const useStyles = createStylesHook(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    minHeight: rem(60),
    paddingHorizontal: theme.screenHSpace,
    paddingVertical: rem(10),
  },
  name: {flex: 1},
  button: {paddingVertical: rem(6), paddingHorizontal: rem(12), borderRadius: rem(6)},
}))
