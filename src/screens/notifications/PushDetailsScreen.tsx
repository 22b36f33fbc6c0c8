import {ScrollView, StyleSheet} from 'react-native'
import {useRoute} from '@/scenes'
import {MessageType} from '@/store'
import {AppText, rem} from '@/theme'
import {MarkdownWithLinks} from './MarkdownWithLinks'

/** Their whole text travels in the data; the phone shows only its beginning. */
const LONG_TYPES: (string | undefined)[] = [
  MessageType.Newsletter,
  MessageType.Other,
  MessageType.Questionnaire,
]

/** A pressed push message that is about nothing else in the app. */
export function PushDetailsScreen() {
  const {title, body, data} = useRoute<'PushDetails'>().params.notification
  const text = LONG_TYPES.includes(data?.messageType) ? data?.body : body
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <AppText type="h3" role="heading">
        {title}
      </AppText>
      <MarkdownWithLinks text={text ?? ''} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {gap: rem(16), padding: rem(16)},
})
