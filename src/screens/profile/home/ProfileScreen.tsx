/*
 * Puts the account's people on top, the menu below them and the logout button at the end, all in
 * one scroll view that can be pulled to refresh. The people and the menu don't know each other:
 * while a choice is being sent, `Owners` reports it here and the menu hides the debt. The menu's
 * rows depend on what the clinic's app info allows, so a skeleton stands in until that info is
 * there. The header buttons are set from an effect and look up what they need themselves.
 */
import {useEffect, useState} from 'react'
import {ScrollView, View} from 'react-native'
import {QueryKeys, queryClient, useAppInfo, useChosenOwner, useFaq} from '@/api'
import {BorderlessButton, MenuItem, RefreshControl, Skeleton} from '@/components'
import {useTranslation} from '@/i18n'
import {qrCamera} from '@/primitives/qrScanner'
import {reach} from '@/primitives/reach'
import {useNavigation} from '@/scenes'
import {QRButton} from '@/screens/medcard'
import {brandStyles, createStylesHook, rem, TavIcon, useTheme} from '@/theme'
import {LogoutButton} from './LogoutButton'
import {Owners} from './Owners'
import {UserDebt} from './UserDebt'
import {useOpenEditProfile} from './useOpenEditProfile'

/** The people of the account, and the way to everything that concerns them. */
export function ProfileScreen() {
  const styles = useStyles()
  const navigation = useNavigation()
  const [isRefreshing, setIsRefreshing] = useState(false)
  // Set by `Owners` and read by `Menu`. While it is true, the chosen person's data may still be
  // the former one's, and an amount shown then would be put down to the wrong person.
  const [isChoosing, setIsChoosing] = useState(false)

  // The header lies outside this component's own output, so its buttons are handed over as
  // options. `styles` is a dependency so that new styles reach the QR button too.
  useEffect(() => {
    navigation.setOptions({
      headerLeft: () => <QRButton style={styles.headerCode} />,
      headerRight: () => <EditProfileButton />,
    })
  }, [navigation, styles])

  // Marks each of the profile's query keys as stale and waits until the reads on screen are done.
  // `allSettled` doesn't reject when one of them does, so the line that stops the spinner is
  // reached either way.
  const refresh = async () => {
    setIsRefreshing(true)
    await Promise.allSettled(
      QueryKeys.userProfile.map(queryKey => queryClient.invalidateQueries({queryKey})),
    )
    setIsRefreshing(false)
  }

  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      style={styles.owners}
      contentContainerStyle={styles.content}
    >
      <View style={styles.owners}>
        <Owners onChoosing={setIsChoosing} />
      </View>
      <Menu isDebtHidden={isChoosing} />
      <View style={styles.band} />
      <LogoutButton />
    </ScrollView>
  )
}

/**
 * Reads the chosen person itself rather than getting them from the screen, so the header follows a
 * new choice without its options being set again. Until somebody is known, the editor is opened
 * with an undefined id.
 */
function EditProfileButton() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const owner = useChosenOwner().data
  const openEditProfile = useOpenEditProfile()
  return (
    <BorderlessButton
      accessibilityLabel={t('accessibility.editProfile')}
      onPress={() => openEditProfile(owner?.number)}
      style={reach(rem(10))}
    >
      <TavIcon name="profile-head-edit-user" size={rem(24)} color={colors.basedBlue} />
    </BorderlessButton>
  )
}

/**
 * Starts as false and stays so when the check fails. The row for signing in by QR code can
 * therefore turn up a moment late, but it isn't offered before a camera is found.
 */
function useHasCamera() {
  const [hasCamera, setHasCamera] = useState(false)
  useEffect(() => {
    qrCamera.isPresent().then(setHasCamera, () => {})
  }, [])
  return hasCamera
}

/**
 * Hiding the debt takes away only the pill at the right. The invoices row itself stays, so the
 * rows below don't jump during a choice.
 */
function Menu({isDebtHidden}: {isDebtHidden: boolean}) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const hasCamera = useHasCamera()
  // Must come before the early return, like the other hooks. It gets false until the app info is
  // there and says that the clinic has questions and answers. While they load, a row skeleton
  // keeps the place, and an empty answer leaves no row.
  const faq = useFaq(!!appInfo?.isFaqEnabled)
  if (!appInfo) return <MenuSkeleton />
  return (
    <>
      <MenuItem title={t('appointments')} route="VisitsList" leftIcon="calendar-outline" />
      {appInfo.showInvoices && (
        <MenuItem
          title={t('Invoices.title')}
          route="Invoices"
          leftIcon="card-outline"
          rightContent={!isDebtHidden && <UserDebt />}
        />
      )}
      <MenuItem
        title={t('notificationsList')}
        route="Notifications"
        leftIcon="notifications-outline"
      />
      {appInfo.isDirectionsEnabled && (
        <MenuItem
          title={t('Directions.routeName')}
          route="Directions"
          leftIcon="document-text-outline"
        />
      )}
      {appInfo.isPrescribedDrugsEnabled && (
        <MenuItem
          title={t('Assignments.routeName')}
          route="Assignments"
          leftIcon="medkit-outline"
        />
      )}
      {appInfo.showFavoriteDoctors && (
        <MenuItem title={t('Favorite.routeName')} route="Favorite" leftIcon="heart-outline" />
      )}
      <MenuItem title={t('Settings.title')} route="Settings" leftIcon="settings-outline" />
      {appInfo.showQrCodeAuth && hasCamera && (
        <MenuItem
          title={t('AuthWithQrCode.routeName')}
          route="AuthWithQrCode"
          leftIcon="qr-code-outline"
        />
      )}
      {faq.isLoading && <RowSkeleton />}
      {!!faq.data?.length && (
        <MenuItem
          title={t('Faq.title')}
          route="Faq"
          leftIcon="help-circle-outline"
          divider={false}
        />
      )}
    </>
  )
}

function MenuSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.skeleton}>
      {[1, 2, 3, 4].map(row => (
        <TitleSkeleton key={row} />
      ))}
    </View>
  )
}

/** Keeps a row's place, so that nothing moves under a finger. */
function RowSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.rowSkeleton}>
      <TitleSkeleton />
    </View>
  )
}

const TitleSkeleton = () => <Skeleton width={rem(135)} height={rem(28)} borderRadius={rem(10)} />

/**
 * The brand's own styles are spread last, so a brand can replace the background of the people's
 * area. A brand without a Profile entry leaves the default as it is.
 */
const useStyles = createStylesHook(colors => ({
  owners: {backgroundColor: colors.extraLightBlue, ...brandStyles.Profile?.owners},
  content: {flexGrow: 1, paddingBottom: rem(45), backgroundColor: colors.white},
  headerCode: {marginRight: rem(6)},
  band: {height: rem(17), backgroundColor: colors.extraLightBlue},
  rowSkeleton: {minHeight: rem(50), justifyContent: 'center', paddingHorizontal: rem(16)},
  skeleton: {gap: rem(21), paddingHorizontal: rem(16), paddingVertical: rem(10)},
}))
