import {type StyleProp, View, type ViewStyle} from 'react-native'
import {Skeleton} from '@/components'
import {rem} from '@/theme'
import {useBookingItemStyles} from './useBookingItemStyles'

interface SchedulePlaceholderProps {
  count?: number
  hideDoctorInfo?: boolean
  style?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
}

/** Doctor rows while the clinic is asked who has time. */
export function SchedulePlaceholder({
  count = 3,
  hideDoctorInfo = false,
  style,
  itemStyle,
}: SchedulePlaceholderProps) {
  return (
    <View style={style}>
      {Array.from({length: count}, (_, index) => `row ${index}`).map(row => (
        <View key={row} style={itemStyle}>
          {!hideDoctorInfo && <DoctorPlaceholder />}
          <VisitKindsPlaceholder />
        </View>
      ))}
    </View>
  )
}

export function DoctorPlaceholder() {
  const styles = useBookingItemStyles()
  const {width, height, borderRadius} = styles.photo
  return (
    <View style={styles.doctor}>
      <Skeleton width={width} height={height} borderRadius={borderRadius} />
      <View style={styles.names}>
        <Skeleton width="60%" height={rem(16)} />
        <Skeleton width="100%" height={rem(14)} />
      </View>
    </View>
  )
}

function VisitKindsPlaceholder() {
  const styles = useBookingItemStyles()
  const {minWidth: slotWidth, height: slotHeight} = styles.slot
  return (
    <View style={styles.visitKinds}>
      <View style={styles.placeholderKind}>
        <Skeleton width="35%" height={rem(12)} />
        <Skeleton width="55%" height={rem(16)} />
      </View>
      <View style={styles.divider} />
      <View style={styles.place}>
        <Skeleton width="45%" height={rem(16)} />
        <Skeleton width="70%" height={rem(14)} />
      </View>
      <View style={styles.placeholderSlots}>
        {[1, 2, 3, 4].map(slot => (
          <Skeleton key={slot} width={slotWidth} height={slotHeight} borderRadius={rem(18)} />
        ))}
      </View>
    </View>
  )
}
