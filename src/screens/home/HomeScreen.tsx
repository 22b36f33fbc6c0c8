import {BlurView} from 'expo-blur'
import {ScrollView, StyleSheet, View} from 'react-native'
import {DataLoadingError, Loader, RefreshControl} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {device} from '@/platform/device'
import {useNavigation} from '@/scenes'
import {AppText, rem, theme, useTheme} from '@/theme'
import {HomeContent} from './HomeContent'
import {useHomeData} from './useHomeData'

/** The first tab: what concerns the patient now, and quick ways to everything else. */
export function HomeScreen() {
  const {top, bottom} = useSafeAreaInsets()
  const home = useHomeData()
  const {isAuthorized, isRefreshing, refresh} = home
  // With a notch the content passes under the top edge; elsewhere it ends there.
  const isUnderNotch = isAuthorized && device.hasNotch

  if (home.isOwnerAwaited) return <Loader fill />
  if (home.isOwnerUnknown) return <DataLoadingError onRetry={home.retryOwner} />

  return (
    <View style={[styles.screen, !isUnderNotch && {paddingTop: top}]}>
      {!isAuthorized && <HeaderTitle />}
      <ScrollView
        bounces={isAuthorized}
        refreshControl={
          isAuthorized ? (
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={refresh}
              progressViewOffset={isUnderNotch ? top : 0}
            />
          ) : undefined
        }
        contentContainerStyle={{
          paddingTop: isUnderNotch ? top : 0,
          paddingBottom: rem(45) + bottom,
        }}
      >
        <HomeContent
          isAuthorized={isAuthorized}
          notifications={home.notifications}
          visits={home.visits}
          directions={home.directions}
          hasFailure={home.hasFailure}
          onRetry={home.retry}
        />
      </ScrollView>
      {device.hasNotch && <BlurView intensity={10} style={[styles.edge, {height: top}]} />}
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
  edge: {position: 'absolute', top: 0, left: 0, right: 0},
  invitation: {marginTop: rem(10), marginBottom: rem(15), marginHorizontal: theme.screenHSpace},
})
