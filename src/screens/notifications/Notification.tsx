import {type StyleProp, View, type ViewStyle} from 'react-native'
import {formatRelativeDate, useMarkAsRead} from '@/api'
import type {NotificationItem} from '@/api/schema'
import {GradientButton, TouchableOpacity} from '@/components'
import {NOTIFICATION_IMPORTANT_TYPES, NOTIFICATION_TYPES as TYPES} from '@/config/constants'
import {useParsedDate} from '@/hooks'
import {useTranslation} from '@/i18n'
import {getMessageKind} from '@/store'
import {AppText, TavIcon} from '@/theme'
import {toPlainText} from './toPlainText'
import {useNotificationActions} from './useNotificationActions'
import {useNotificationStyles} from './useNotificationStyles'

interface NotificationProps {
  notification: NotificationItem
  /** One line of each text, and no button. */
  compact?: boolean
  style?: StyleProp<ViewStyle>
}

/** A message of the clinic. One that wasn't read stands out. */
export function Notification({notification, compact = false, style}: NotificationProps) {
  const {type = '', subject, body, isRead, id, params} = notification
  const {t} = useTranslation()
  const {markAsRead} = useMarkAsRead()
  const {getAction, goToNotification, openDoctorsChat} = useNotificationActions()
  const date = useParsedDate(notification.dateTime)
  const action = getAction(notification)
  const isButtonShown = !!action?.isButtonVisible && !compact
  const styles = useNotificationStyles({
    isRead: !!isRead,
    isImportant: NOTIFICATION_IMPORTANT_TYPES.includes(type),
    isCompact: compact,
  })

  const act = () => {
    if (!isRead && id) markAsRead(id)
    action?.onPress(notification)
  }
  const press = () => {
    if (compact && action) return act()
    if (type === TYPES.ONLINE_CONSULTATION) {
      if (!isRead && id) markAsRead(id)
      if (params?.doctorUserId) openDoctorsChat(params.doctorUserId)
      return
    }
    // The notification's own page marks it as read.
    if (id !== null) goToNotification(notification)
  }

  const icon = (
    <View style={styles.iconContainer}>
      <TavIcon name={getMessageKind(type)?.icon ?? 'plusSquared'} style={styles.icon} />
    </View>
  )
  return (
    <View style={[styles.container, style]}>
      <TouchableOpacity onPress={press} style={styles.notification}>
        {!compact && icon}
        <View style={styles.content}>
          <View style={styles.heading}>
            {compact && icon}
            <AppText type="h4" numberOfLines={compact ? 1 : undefined} style={styles.title}>
              {subject}
            </AppText>
            <AppText type="caption" style={styles.time}>
              {date &&
                (date.isSame(new Date(), 'day')
                  ? date.format('HH:mm')
                  : formatRelativeDate(date, t))}
            </AppText>
          </View>
          {!compact && <View style={styles.separator} />}
          <AppText type="bodySecondary" numberOfLines={compact ? 1 : 2} style={styles.body}>
            {toPlainText(body)}
          </AppText>
        </View>
      </TouchableOpacity>
      {isButtonShown && (
        <GradientButton
          isSmall
          isGradient={false}
          withShadow={false}
          onPress={act}
          style={styles.button}
          textStyle={styles.buttonText}
        >
          {action?.title}
        </GradientButton>
      )}
    </View>
  )
}
