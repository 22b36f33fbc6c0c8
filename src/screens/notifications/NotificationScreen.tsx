import {useEffect, useEffectEvent} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useMarkAsRead} from '@/api'
import {GradientButton, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {openTab, SCENES_KEYS, useRoute} from '@/scenes'
import {getMessageKind} from '@/store'
import {AppText, rem} from '@/theme'
import {MarkdownWithLinks} from './MarkdownWithLinks'
import {useNotificationActions} from './useNotificationActions'

/** One notification in full, and the way to what it is about. */
export function NotificationScreen() {
  const {t} = useTranslation()
  const {body = '', type = '', isRead, id, ...notification} = useRoute<'Notification'>().params
  const {markAsRead} = useMarkAsRead()
  const action = useNotificationActions().getAction({type, ...notification})

  const read = useEffectEvent(() => {
    if (!isRead && id) markAsRead(id)
  })
  useEffect(() => {
    read()
  }, [isRead, id])

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.text}>
        {getMessageKind(type)?.isMarkdown ? (
          <MarkdownWithLinks text={body} />
        ) : (
          <AppText>{body}</AppText>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        {action && (
          <GradientButton onPress={() => action.onPress(notification)}>
            {action.title}
          </GradientButton>
        )}
        <TextButton onPress={() => openTab(SCENES_KEYS.Home)}>{t('toMain')}</TextButton>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  text: {padding: rem(16)},
  buttons: {gap: rem(12), padding: rem(25)},
})
