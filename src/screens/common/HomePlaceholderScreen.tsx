/*
 * Lists links to other scenes, some of which depend on state. The doctors link waits for a
 * speciality from the API, and the authorization flag chooses between the patient's own sections
 * with a sign-out and a single sign-in link. Each row is a Link, which only draws a title and runs
 * the onPress it is given.
 */
import {ScrollView} from 'react-native'
import {useClinicSpecializationsInfinite} from '@/api'
import {RectButton} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {logOut, useAppDispatch, useIsAuthorized} from '@/store'
import {AppText, borderRadius, createStylesHook, rem, TavIcon} from '@/theme'

/** The home tab until its own screen is built: the ways to what works already. */
export function HomePlaceholderScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isAuthorized = useIsAuthorized()
  const {top} = useSafeAreaInsets()
  const styles = useStyles()
  // The request serves a single link: one speciality is enough to open the Doctors scene, so no
  // further pages are asked for here.
  const specialities = useClinicSpecializationsInfinite({
    clinicId: 0,
    sortOrder: 'preset',
    withOnlineSlots: false,
  })
  // Undefined while there is no data and also when the first page is empty, and then the doctors
  // link is left out. With a first page of [A, B] the link opens A.
  const speciality = specialities.data?.pages[0]?.[0]

  // The specific paddingTop overrides the general padding from styles.content, so the content
  // starts 32 scaled units below the top inset while the other sides keep 16.
  return (
    <ScrollView contentContainerStyle={[styles.content, {paddingTop: top + rem(32)}]}>
      <AppText type="h1">{t('NotBuiltYet.title')}</AppText>
      <AppText type="bodySecondary">{t('NotBuiltYet.text')}</AppText>
      <AppText type="h4" style={styles.subTitle}>
        {t('NotBuiltYet.links')}
      </AppText>
      <Link title={t('appointment')} onPress={() => navigation.navigate('NewVisitMenu')} />
      <Link
        title={t('CallDoctorHome.title')}
        onPress={() => navigation.navigate('CallDoctorHome')}
      />
      {speciality && (
        <Link
          title={`${t('ClinicTabs.doctors')}: ${speciality.name}`}
          onPress={() =>
            navigation.navigate('Doctors', {specialization: speciality, title: speciality.name})
          }
        />
      )}
      {isAuthorized ? (
        <>
          <Link title={t('appointments')} onPress={() => navigation.navigate('VisitsList')} />
          <Link
            title={t('Directions.routeName')}
            onPress={() => navigation.navigate('Directions')}
          />
          <Link title={t('Invoices.title')} onPress={() => navigation.navigate('Invoices')} />
          <Link
            title={t('AuthWithQrCode.routeName')}
            onPress={() => navigation.navigate('AuthWithQrCode')}
          />
          <Link
            title={t('ChangePassword.routeName')}
            onPress={() => navigation.navigate('ChangePassword')}
          />
          <Link title={t('common.logout')} onPress={() => dispatch(logOut())} />
        </>
      ) : (
        <Link title={t('signIn')} onPress={() => navigation.navigate('SignInWithEmail')} />
      )}
    </ScrollView>
  )
}

/**
 * The whole row is the button, not just its text. It calls useStyles itself, so it follows the
 * theme without being passed any styles.
 */
function Link({title, onPress}: {title: string; onPress: () => void}) {
  const styles = useStyles()
  return (
    <RectButton style={styles.link} onPress={onPress}>
      <AppText>{title}</AppText>
      <TavIcon name="arrowRightSharp" size={rem(10)} />
    </RectButton>
  )
}

/**
 * Used by both the screen and Link. The gap in content spaces the rows, so a link that is left out
 * leaves no hole behind.
 */
const useStyles = createStylesHook(colors => ({
  content: {gap: rem(12), padding: rem(16)},
  subTitle: {marginTop: rem(20)},
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: rem(16),
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
}))
