import {StyleSheet, View} from 'react-native'
import {useTranslation} from '@/i18n'
import {rem, useCommonStyles} from '@/theme'
import {TextButton} from '../buttons/TextButton'
import {DataLoadingError} from '../lists/DataLoadingError'

interface CannotRenderProps {
  onRetry: () => void
  /** Leaves the page. */
  onBack?: () => void
}

/** Stands in place of a page that can't be rendered. */
export function CannotRender({onRetry, onBack}: CannotRenderProps) {
  const {t} = useTranslation()
  const {contentBackground} = useCommonStyles()
  return (
    <View style={[contentBackground, styles.page]}>
      <View>
        <DataLoadingError text={t('errors.somethingWentWrong')} onRetry={onRetry} />
      </View>
      {onBack && <TextButton onPress={onBack}>{t('common.back')}</TextButton>}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(16),
    paddingVertical: rem(32),
  },
})
