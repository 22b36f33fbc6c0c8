import {StyleSheet, View} from 'react-native'
import {largeCloudSvg, signInStartSvg, smallCloudSvg} from '@/assets/illustrations'
import {Drawing, GradientButton, Image, TextButton} from '@/components'
import brandConfig from '@/config/brandConfig'
import {buildBranch} from '@/config/buildBranch'
import BUILD_FLAGS from '@/config/constants'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {device} from '@/platform/device'
import {useNavigation} from '@/scenes'
import {useDemoLogin} from '@/session'
import {AppText, rem, useCommonStyles, useTheme} from '@/theme'
import {OfflineBanner} from './OfflineBanner'

const logoStart = require('@brand/assets/img/logo_start.png')

const {is_demo_version: isDemo} = brandConfig.abilities

/** What a signed-out patient meets first when the clinic demands a sign-in at start. */
export function LoginReg() {
  const {t} = useTranslation()
  const {txtDescription} = useCommonStyles()
  const {top} = useSafeAreaInsets()

  return (
    <View style={[styles.screen, {paddingTop: top + rem(16)}]}>
      <Title />
      <View style={styles.illustration}>
        <Drawing xml={signInStartSvg} width="100%" height="100%" />
      </View>
      <Actions />
      <AppText style={txtDescription}>{`${t('LoginReg.appVersion')} ${device.appVersion}`}</AppText>
      {buildBranch && <AppText style={txtDescription}>{buildBranch}</AppText>}
      <OfflineBanner />
    </View>
  )
}

function Title() {
  const {t} = useTranslation()
  const {isDark} = useTheme()
  const cloudStyle = isDark && styles.darkCloud

  return (
    <View style={styles.title}>
      <Drawing xml={largeCloudSvg} width={rem(75.6)} height={rem(81)} style={cloudStyle} />
      <View style={styles.brand}>
        <Image source={logoStart} contentFit="contain" style={styles.logo} />
        <AppText type="bodySecondary" align="center">
          {t('LoginReg.quickAccess')}
        </AppText>
      </View>
      <Drawing
        xml={smallCloudSvg}
        width={rem(34.2)}
        height={rem(31.5)}
        style={[styles.smallCloud, cloudStyle]}
      />
    </View>
  )
}

function Actions() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {demoLogin, isLoading} = useDemoLogin()

  return (
    <View style={styles.actions}>
      {isDemo && (
        <TextButton onPress={demoLogin} disabled={isLoading} isLoading={isLoading}>
          {t('LoginReg.demoLogin')}
        </TextButton>
      )}
      <GradientButton onPress={() => navigation.navigate('SignInWithEmail')}>
        {t('LoginReg.signInButton')}
      </GradientButton>
      {(!isDemo || BUILD_FLAGS.IS_DEV) && (
        <TextButton onPress={() => navigation.navigate('SignUpWithEmail')} style={styles.signUp}>
          {t('LoginReg.signUpButton')}
        </TextButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, paddingHorizontal: rem(16), paddingBottom: rem(16)},
  // The large cloud drifts in from beside the screen.
  title: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: rem(108),
    marginLeft: -rem(16),
  },
  // In the middle of the screen, not of the two clouds.
  brand: {position: 'absolute', left: rem(16), right: 0, alignItems: 'center'},
  logo: {width: '100%', height: rem(84)},
  smallCloud: {alignSelf: 'flex-end'},
  darkCloud: {opacity: 0.15},
  illustration: {flex: 1, marginVertical: rem(24)},
  actions: {gap: rem(8), marginBottom: rem(16)},
  signUp: {alignSelf: 'center', width: '100%', maxWidth: rem(252)},
})
