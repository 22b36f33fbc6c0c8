/*
 * Adds to the plain web page what it needs inside the app: padding that makes room for the
 * keyboard, `openOutside` as the way to leave, and an error view whose retry calls back into the
 * page. The props type omits `onLeave` and `renderFailure`, as both are set here.
 */
import {View} from 'react-native'
import {KeyboardAvoidingView} from '@/primitives/keyboard'
import {WebPage as PlainWebPage} from '@/primitives/webPage'
import type {WebPageProps as PlainWebPageProps} from '@/primitives/webPage.types'
import {createStylesHook, useCommonStyles} from '@/theme'
import {openOutside} from '@/utils/openAddress'
import {DataLoadingError} from '../lists/DataLoadingError'
import {useIsInSheet} from '../windows/modalSheet/inSheet'

type WebPageProps = Omit<PlainWebPageProps, 'onLeave' | 'renderFailure'>

/** A page of the web that fills its place. */
export function WebPage(page: WebPageProps) {
  const {fill} = useCommonStyles()
  const styles = useStyles()
  // In a sheet the keyboard view is switched off and adds no padding of its own.
  const isInSheet = useIsInSheet()
  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" enabled={!isInSheet} style={fill}>
      <PlainWebPage
        {...page}
        onLeave={openOutside}
        renderFailure={retry => (
          <View style={styles.failure}>
            <DataLoadingError onRetry={retry} />
          </View>
        )}
      />
    </KeyboardAvoidingView>
  )
}

const useStyles = createStylesHook(colors => ({
  failure: {flex: 1, backgroundColor: colors.white},
}))
