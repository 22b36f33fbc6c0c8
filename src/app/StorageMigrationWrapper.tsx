import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {queryClient, restoreQueryCache} from '@/api'
import {GradientButton, Guard} from '@/components'
import {translate} from '@/i18n'
import {splash} from '@/platform/splash'
import {GestureRoot} from '@/primitives/gestureRoot'
import {migrateFromLegacyStorage, removeExposedSecrets} from '@/storage/migration'
import {hasMigratedFromLegacyStorage} from '@/storage/storage'
import {AppText, loadFonts, rem, ThemeProvider, useCommonStyles} from '@/theme'
import nextFrame from '@/utils/nextFrame'
import {App} from './App'

/** Texts rendered before the fonts are loaded would keep the phone's own font. If loading fails, they do. */
const fontsLoaded = loadFonts().catch(() => {})

async function prepare() {
  await removeExposedSecrets()
  if (!hasMigratedFromLegacyStorage) {
    await nextFrame({waitInteractions: true})
    await migrateFromLegacyStorage()
  }
  restoreQueryCache()
  await fontsLoaded
}

let preparation: Promise<void> | undefined

/** Android may mount the app again in the same process. Its data in memory is newer than what is stored. */
function prepareOnce() {
  preparation ??= prepare().catch(error => {
    preparation = undefined
    throw error
  })
  return preparation
}

/**
 * Starts the app once everything that an earlier version stored has been moved. It must not
 * start before: the next attempt would overwrite newer values with older ones.
 */
export function StorageMigrationWrapper() {
  const [state, setState] = useState<'running' | 'done' | 'failed'>('running')

  useEffect(() => {
    if (state !== 'running') return
    prepareOnce().then(
      () => setState('done'),
      () => setState('failed'),
    )
  }, [state])

  if (state === 'running') return null
  return (
    <GestureRoot style={styles.fill}>
      {state === 'done' ? (
        <Guard renderFailure={retry => <StartError onRetry={() => startAnew(retry)} />}>
          <App />
        </Guard>
      ) : (
        <StartError onRetry={() => setState('running')} />
      )}
    </GestureRoot>
  )
}

/** A cached answer may be the reason for the failure, and would be again at each start. */
function startAnew(retry: () => void) {
  queryClient.clear()
  retry()
}

const StartError = ({onRetry}: {onRetry: () => void}) => {
  useEffect(splash.hide, [])
  return (
    <ThemeProvider>
      <Message onRetry={onRetry} />
    </ThemeProvider>
  )
}

function Message({onRetry}: {onRetry: () => void}) {
  const {content} = useCommonStyles()
  return (
    <View style={[styles.fill, styles.message, content]}>
      <AppText type="h2" align="center">
        {translate('errors.error')}
      </AppText>
      <GradientButton onPress={onRetry}>{translate('errors.retry')}</GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  message: {justifyContent: 'center', gap: rem(24), padding: rem(32)},
})
