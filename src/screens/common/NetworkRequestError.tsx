/*
 * Chooses between content and an error notice: without an error the children pass through
 * untouched, otherwise the notice replaces them and offers a way to the Home tab.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {networkErrorSvg} from '@/assets/illustrations'
import {Drawing, GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {openTab, SCENES_KEYS} from '@/scenes'
import {AppText, rem} from '@/theme'

interface NetworkRequestErrorProps {
  /** Without one the children are rendered. */
  error?: string
  children?: ReactNode
  /**
   * The text alone decides whether the extra button appears; an action without a text shows
   * nothing.
   */
  customBtnText?: string
  customBtnAction?: () => void
}

/** Takes the place of content that couldn't be loaded. */
export function NetworkRequestError({
  error,
  children,
  customBtnText,
  customBtnAction,
}: NetworkRequestErrorProps) {
  const {t} = useTranslation()
  // An empty string counts as no error too. The return stands after the hook, so that hooks run in
  // the same order in both cases.
  if (!error) return children

  // With a custom button, that one is primary and the way home becomes secondary; without it, the
  // way home is the primary button.
  return (
    <View style={styles.screen}>
      <View style={styles.image}>
        <Drawing xml={networkErrorSvg} width="100%" height="100%" />
      </View>
      <AppText type="h2" align="center">
        {t('errors.somethingWentWrong')}
      </AppText>
      <AppText type="bodySecondary" align="center">
        {error}
      </AppText>
      {!!customBtnText && (
        <GradientButton onPress={customBtnAction}>{customBtnText}</GradientButton>
      )}
      <GradientButton isSecondary={!!customBtnText} onPress={() => openTab(SCENES_KEYS.Home)}>
        {t('toMain')}
      </GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', gap: rem(16), padding: rem(16)},
  image: {flex: 1, width: '100%', overflow: 'hidden'},
})
