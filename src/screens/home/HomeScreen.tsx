import {BlurView} from 'expo-blur'
import {ScrollView, StyleSheet, View} from 'react-native'
import {DataLoadingError, Loader, RefreshControl} from '@/components'
import {useIsAuthorized, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {device} from '@/platform/device'
import {useNavigation} from '@/scenes'
import {AppText, rem, theme, useTheme} from '@/theme'
import {HomeContent} from './HomeContent'
import {useHomeData} from './useHomeData'

/** The first tab: what concerns the patient now, and quick ways to everything else. */
export const HomeScreen = () => (useIsAuthorized() ? <PatientHome /> : <GuestHome />)

function PatientHome() {
  const {top, bottom} = useSafeAreaInsets()
  const home = useHomeData()

  if (home.isOwnerAwaited) return <Loader fill />
  if (home.isOwnerUnknown) return <DataLoadingError onRetry={home.retryOwner} />

  // With a notch the content passes under the top edge; elsewhere it ends there.
  const [edge, inset] = device.hasNotch ? [0, top] : [top, 0]
  return (
    <View style={[styles.screen, {paddingTop: edge}]}>
      <ScrollView
        refreshControl={
          <RefreshControl
            refreshing={home.isRefreshing}
            onRefresh={home.refresh}
            progressViewOffset={inset}
          />
        }
        contentContainerStyle={{paddingTop: inset, paddingBottom: rem(45) + bottom}}
      >
        <HomeContent patient={home} />
      </ScrollView>
      <NotchVeil />
    </View>
  )
}

/** Reads nothing of a patient's own. */
function GuestHome() {
  const {top, bottom} = useSafeAreaInsets()
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <HeaderTitle />
      <ScrollView bounces={false} contentContainerStyle={{paddingBottom: rem(45) + bottom}}>
        <HomeContent />
      </ScrollView>
      <NotchVeil />
    </View>
  )
}

function NotchVeil() {
  const {top} = useSafeAreaInsets()
  return device.hasNotch && <BlurView intensity={10} style={[styles.edge, {height: top}]} />
}

/** Invites a guest to sign in. */
function HeaderTitle() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  return (
    <AppText style={styles.invitation}>
      {`${t('Home.title.signIn.part1')} `}
      <AppText
        role="link"
        onPress={() => navigation.navigate('SignInWithEmail')}
        style={{color: colors.basedBlue}}
      >
        {t('Home.title.signIn.part2')}
      </AppText>
    </AppText>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  edge: {position: 'absolute', top: 0, left: 0, right: 0},
  invitation: {marginTop: rem(10), marginBottom: rem(15), marginHorizontal: theme.screenHSpace},
})
