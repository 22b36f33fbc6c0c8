/*
 * Sizes the notification cards so that the next one peeks in at the edge, and makes the strip snap
 * from card to card.
 */
import {useWindowDimensions} from 'react-native'
import type {NotificationItem} from '@/api/schema'
import {CardStrip} from '@/components'
import {Notification} from '@/screens/notifications'
import {rem, theme} from '@/theme'

/** Half the gap between two cards. */
export const SLIDE_SPACING = rem(5)

/** The newest messages side by side. */
export function Slider({notifications}: {notifications: NotificationItem[]}) {
  const {width} = useWindowDimensions()
  // In a window 400 wide with a spacing of 5, a card takes 320 and the snap step is 330, its two
  // margins included.
  const cardWidth = width * 0.8

  return (
    <CardStrip
      snapTo={cardWidth + 2 * SLIDE_SPACING}
      contentContainerStyle={{
        flexGrow: 1,
        paddingHorizontal: theme.screenHSpace - SLIDE_SPACING,
      }}
    >
      {notifications.map(notification => (
        <Notification
          compact
          key={notification.id}
          notification={notification}
          style={{width: cardWidth, marginHorizontal: SLIDE_SPACING}}
        />
      ))}
    </CardStrip>
  )
}
