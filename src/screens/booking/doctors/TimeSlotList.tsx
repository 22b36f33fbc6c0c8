import dayjs from 'dayjs'
import {useState} from 'react'
import {ScrollView, useWindowDimensions} from 'react-native'
import {DTO_DATE_TIME_FORMAT} from '@/api'
import {TimeSlot} from './TimeSlot'
import {SLOT_STEP, useBookingItemStyles} from './useBookingItemStyles'

interface TimeSlotListProps {
  /** "YYYYMMDDHHmmss", in the clinic's order */
  timeSlots: string[]
  onTimeSlotPress: (timeSlot: string) => void
}

/**
 * The free times of a day, side by side. They are drawn as far as somebody scrolls: a list of its own
 * in each row would cost more than all its times.
 */
export function TimeSlotList({timeSlots, onTimeSlotPress}: TimeSlotListProps) {
  const styles = useBookingItemStyles()
  const {width} = useWindowDimensions()
  // Always more than the screen is wide, or there would be nothing to scroll to the others.
  const batch = Math.floor(width / SLOT_STEP) + 1
  const [batchCount, setBatchCount] = useState(1)
  const drawnCount = batchCount * batch

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={() => drawnCount < timeSlots.length && setBatchCount(batchCount + 1)}
      scrollEventThrottle={16}
      style={styles.slots}
      contentContainerStyle={styles.slotsContent}
    >
      {timeSlots.slice(0, drawnCount).map(timeSlot => (
        <TimeSlot key={timeSlot} onPress={() => onTimeSlotPress(timeSlot)}>
          {dayjs(timeSlot, DTO_DATE_TIME_FORMAT).format('HH:mm')}
        </TimeSlot>
      ))}
    </ScrollView>
  )
}
