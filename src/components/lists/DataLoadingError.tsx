import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {GradientButton} from '../buttons/GradientButton'

export interface DataLoadingErrorProps {
  /** Its button shows progress until what this returns has ended. */
  onRetry: () => unknown
  isLoading?: boolean
  /** What went wrong, when that is known. */
  text?: string
}

/** Stands where data couldn't be read, and reads again. */
export function DataLoadingError({onRetry, isLoading = false, text}: DataLoadingErrorProps) {
  const {t} = useTranslation()
  const [isRetrying, setIsRetrying] = useState(false)

  const retry = async () => {
    setIsRetrying(true)
    try {
      await onRetry()
    } catch {
      // The failure stays on the screen, and so does the button.
    }
    setIsRetrying(false)
  }

  return (
    <View style={styles.place}>
      <AppText type="bodySecondary" align="center" role="alert">
        {text ?? t('DataLoadingError.message')}
      </AppText>
      <GradientButton isLoading={isLoading || isRetrying} onPress={retry}>
        {t('DataLoadingError.tryAgain')}
      </GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(16),
    paddingHorizontal: rem(32),
  },
})
