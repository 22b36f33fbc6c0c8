import dayjs from 'dayjs'
import {useState} from 'react'
import {ScrollView} from 'react-native'
import {DTO_DATE_TIME_FORMAT} from '@/api'
import {TimeSlot} from './TimeSlot'
import {useBookingItemStyles} from './useBookingItemStyles'

interface TimeSlotListProps {
  /** "YYYYMMDDHHmmss", in the clinic's order */
  timeSlots: string[]
  onTimeSlotPress: (timeSlot: string) => void
}

/** As many as are seen at first. A list of its own in each row would cost more than all its times. */
const BATCH = 6

/** The free times of a day, side by side. They are drawn as far as somebody scrolls. */
export function TimeSlotList({timeSlots, onTimeSlotPress}: TimeSlotListProps) {
  const styles = useBookingItemStyles()
  const [drawnCount, setDrawnCount] = useState(BATCH)

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={() => drawnCount < timeSlots.length && setDrawnCount(drawnCount + BATCH)}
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
