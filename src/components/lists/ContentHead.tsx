import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {TextButton} from '../buttons/TextButton'
import {Row} from '../pages/Row'

interface ContentHeadProps {
  title: string
  /** Opens the whole list. */
  onPressAll?: () => void
  style?: StyleProp<ViewStyle>
}

/** The heading of a block. */
export function ContentHead({title, onPressAll, style}: ContentHeadProps) {
  const {t} = useTranslation()
  return (
    <Row style={[styles.row, style]}>
      <AppText type="h2" role="heading" hasLittleSpace style={styles.title}>
        {title}
      </AppText>
      {onPressAll && (
        <TextButton
          hasLittleSpace
          onPress={onPressAll}
          accessibilityLabel={`${title}: ${t('common.all')}`}
          style={styles.all}
        >
          {t('common.all')}
        </TextButton>
      )}
    </Row>
  )
}

const styles = StyleSheet.create({
  row: {width: '100%', justifyContent: 'space-between', marginVertical: rem(8)},
  title: {flexShrink: 1},
  all: {paddingLeft: rem(20), paddingRight: 0},
})
