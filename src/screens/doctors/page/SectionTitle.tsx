import {StyleSheet} from 'react-native'
import {Row, TextButton} from '@/components'
import {AppText, fonts, rem} from '@/theme'

interface SectionTitleProps {
  children: string
  /** What leads on from here, at the end of the line. */
  link?: string
  onPressLink?: () => void
}

export const SectionTitle = ({children, link, onPressLink}: SectionTitleProps) => (
  <Row style={styles.row}>
    <AppText type="h3" role="heading" style={styles.title}>
      {children}
    </AppText>
    {onPressLink && (
      <TextButton onPress={onPressLink} style={styles.link}>
        {link}
      </TextButton>
    )}
  </Row>
)

/** Above and below the link, so that a finger hits it. */
const TOUCH_SPACE = rem(10)

const styles = StyleSheet.create({
  row: {gap: rem(16), marginTop: rem(20), paddingVertical: TOUCH_SPACE},
  title: {flexShrink: 1, fontFamily: fonts.bold},
  link: {paddingHorizontal: 0, paddingVertical: TOUCH_SPACE, marginVertical: -TOUCH_SPACE},
})
