import dayjs from 'dayjs'
import {useState} from 'react'
import {ScrollView, useWindowDimensions} from 'react-native'
import {DTO_DATE_TIME_FORMAT} from '@/api'
import nextFrame from '@/utils/nextFrame'
import {TimeSlot} from './TimeSlot'
import {SLOT_STEP, useBookingItemStyles} from './useBookingItemStyles'

interface TimeSlotListProps {
  /** "YYYYMMDDHHmmss", in the clinic's order */
  timeSlots: string[]
  onTimeSlotPress: (timeSlot: string) => void | Promise<void>
}

/**
 * The free times of a day, side by side. They are rendered as far as somebody scrolls: a virtual list
 * in each row would cost more than all its times.
 */
export function TimeSlotList({timeSlots, onTimeSlotPress}: TimeSlotListProps) {
  const styles = useBookingItemStyles()
  const {width} = useWindowDimensions()
  // Always more than the screen is wide, or there would be nothing to scroll to the others.
  const batch = Math.floor(width / SLOT_STEP) + 1
  const [batchCount, setBatchCount] = useState(1)
  const renderedCount = batchCount * batch
  const [chosen, setChosen] = useState<string>()

  const choose = async (timeSlot: string) => {
    setChosen(timeSlot)
    // Shows the choice first, since a cheap phone needs a moment to render the next screen.
    await nextFrame()
    await onTimeSlotPress(timeSlot)
    setChosen(undefined)
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={() => renderedCount < timeSlots.length && setBatchCount(batchCount + 1)}
      scrollEventThrottle={16}
      style={styles.slots}
      contentContainerStyle={styles.slotsContent}
    >
      {timeSlots.slice(0, renderedCount).map(timeSlot => (
        <TimeSlot key={timeSlot} isChosen={timeSlot === chosen} onPress={() => choose(timeSlot)}>
          {dayjs(timeSlot, DTO_DATE_TIME_FORMAT).format('HH:mm')}
        </TimeSlot>
      ))}
    </ScrollView>
  )
}
