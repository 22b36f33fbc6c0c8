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

/** For a finger, above and below the link. */
const ROOM = rem(10)

const styles = StyleSheet.create({
  row: {gap: rem(16), marginTop: rem(20), paddingVertical: ROOM},
  title: {flexShrink: 1, fontFamily: fonts.bold},
  link: {paddingHorizontal: 0, paddingVertical: ROOM, marginVertical: -ROOM},
})
