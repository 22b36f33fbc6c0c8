import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useAppInfo} from '@/api'
import {useTranslation} from '@/i18n'
import {AppText, TavIcon} from '@/theme'
import {TimeSlot} from './TimeSlot'
import {useBookingItemStyles} from './useBookingItemStyles'

export interface EmptySlotsProps {
  /** Why there is no time to choose; without it the day is taken. */
  text?: string
  /** To send the clinic a request, unless told otherwise. */
  buttonText?: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Stands where the times of a day would stand, and offers another way. */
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
