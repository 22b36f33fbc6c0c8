import {ScrollView, StyleSheet} from 'react-native'
import {useNotification} from '@/api'
import {ContentState} from '@/components'
import {useRoute} from '@/scenes'
import {getMessageKind} from '@/store'
import {AppText, rem} from '@/theme'
import {MarkdownWithLinks} from './MarkdownWithLinks'

/** A pressed push message that is about nothing else in the app. */
export function PushDetailsScreen() {
  const {title, body, data} = useRoute<'PushDetails'>().params.notification
  const text = getMessageKind(data?.messageType)?.isLong ? data?.body : body
  // When the phone itself has shown the message, the app gets only its data. Not every kind has its
  // text there.
  const id = Number(data?.vistuleMessageId)
  const isTextAwaited = !text && !!id
  const {notification, ...read} = useNotification(id, {enabled: isTextAwaited})

  return (
    <ContentState
      isLoading={read.isLoading}
      error={read.error}
      onRetry={read.refetch}
      isEmpty={isTextAwaited && !notification}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <AppText type="h3" role="heading">
          {title || notification?.subject}
        </AppText>
        <MarkdownWithLinks text={text || notification?.body || ''} />
      </ScrollView>
    </ContentState>
  )
}

const styles = StyleSheet.create({
  page: {gap: rem(16), padding: rem(16)},
})
