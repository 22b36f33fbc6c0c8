import {StyleSheet, View} from 'react-native'
import {$api, STALE_TIME} from '@/api'
import {FlatButton, Loader, WebPage} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, useCommonStyles} from '@/theme'
import {isWebAddress} from '@/utils/validators'
import {usePortalSignIn} from './usePortalSignIn'

/** Signs in through the state-services portal, whose pages open here. */
export function SignInEsiaScreen() {
  const {t} = useTranslation()
  const {fill, absoluteFill, content} = useCommonStyles()
  const {followPortal, isSigningIn} = usePortalSignIn()
  const {data, isError, isFetching, refetch} = $api.useQuery(
    'get',
    '/auth/esiaAuthLink',
    {},
    {
      staleTime: STALE_TIME.APP_CONFIG,
      // A new link would load the portal's pages again, and lose what was typed there.
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
  )

  if (isFetching) return <Loader fill />
  // If a new link couldn't be read, the one from an earlier visit may have expired.
  if (isError || !data?.link || !isWebAddress(data.link)) {
    return (
      <View style={styles.failure}>
        <AppText>{t('SignInEsia.error')}</AppText>
        <FlatButton onPress={refetch}>{t('SignInEsia.again')}</FlatButton>
      </View>
    )
  }

  return (
    <View style={fill}>
      <WebPage
        source={{address: data.link}}
        title={t('SignInEsia.title')}
        onNavigate={followPortal}
        isPrivate
      />
      {isSigningIn && <Loader fill isWithMargin={false} style={[absoluteFill, content]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  failure: {flex: 1, justifyContent: 'space-between', padding: rem(16)},
})
