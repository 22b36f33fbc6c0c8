import type {StyleProp, ViewStyle} from 'react-native'
import {TouchableOpacity} from '@/components'
import {AppText} from '@/theme'
import {useBookingItemStyles} from './useBookingItemStyles'

interface TimeSlotProps {
  children: string
  onPress: () => void
  /** Not a time, but what else can be chosen beside or instead of one. */
  isChoice?: boolean
  /** It was pressed, and the next screen is about to open. */
  isChosen?: boolean
  style?: StyleProp<ViewStyle>
}

/** Something to choose with one tap, mostly a time. */
export function TimeSlot({
  children,
  onPress,
  isChoice = false,
  isChosen = false,
  style,
}: TimeSlotProps) {
  const styles = useBookingItemStyles()
  return (
    <TouchableOpacity
      accessibilityState={{busy: isChosen}}
      onPress={onPress}
      style={[styles.slot, isChosen && styles.chosenSlot, style]}
    >
      <AppText
        type="bodySecondary"
        align="center"
        style={[isChoice ? styles.choiceText : styles.slotText, isChosen && styles.chosenText]}
      >
        {children}
      </AppText>
    </TouchableOpacity>
  )
}
