import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useAppInfo} from '@/api'
import {useTranslation} from '@/i18n'
import {AppText, TavIcon} from '@/theme'
import {TimeSlot} from './TimeSlot'
import {useBookingItemStyles} from './useBookingItemStyles'

export interface EmptySlotsProps {
  /** Why there is no time to choose: unless told otherwise, because the day is fully booked. */
  text?: string
  /** Unless told otherwise, the button offers to send the clinic a request. */
  buttonText?: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Shown in place of a day's free times, with a button for another way to a visit. */
export function EmptySlots({text, buttonText, onPress, style}: EmptySlotsProps) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const styles = useBookingItemStyles()

  return (
    <View style={style}>
      <View style={styles.notice}>
        <TavIcon name="chat-message-not-sent-claim-mark" style={styles.noticeIcon} />
        <AppText type="bodySecondary" style={styles.noticeText}>
          {text ?? (appInfo?.noSlotsText || t('DoctorSchedule.emptySlots.text'))}
        </AppText>
      </View>
      <TimeSlot isChoice onPress={onPress} style={styles.noticeButton}>
        {buttonText ?? t('DoctorSchedule.emptySlots.button')}
      </TimeSlot>
    </View>
  )
}
