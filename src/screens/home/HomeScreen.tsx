import {ScrollView, StyleSheet, View} from 'react-native'
import {Loader, RefreshControl} from '@/components'
import {useIsAuthorized, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem, theme, useTheme} from '@/theme'
import {HomeContent} from './HomeContent'
import {UnknownOwner} from './people/UnknownOwner'
import {useHomeData} from './useHomeData'

/** The first tab: what concerns the patient now, and quick ways to everything else. */
export const HomeScreen = () => (useIsAuthorized() ? <PatientHome /> : <GuestHome />)

function PatientHome() {
  const {top, bottom} = useSafeAreaInsets()
  const home = useHomeData()

  if (home.isOwnerAwaited) return <Loader fill />

  return (
    // The content ends below the status bar. Android can't blur enough to hide it behind the clock.
    <View style={[styles.screen, {paddingTop: top}]}>
      <ScrollView
        refreshControl={<RefreshControl refreshing={home.isRefreshing} onRefresh={home.refresh} />}
        contentContainerStyle={{paddingBottom: rem(45) + bottom}}
      >
        {home.isOwnerUnknown && <UnknownOwner onRetry={home.retryOwner} />}
        <HomeContent patient={home.isOwnerUnknown ? undefined : home} />
      </ScrollView>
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
    </View>
  )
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
  invitation: {marginTop: rem(10), marginBottom: rem(15), marginHorizontal: theme.screenHSpace},
})
