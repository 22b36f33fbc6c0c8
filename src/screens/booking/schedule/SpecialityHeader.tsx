/*
 * Draws the pressable head of one accordion row and hands its speciality back on a press. It keeps
 * no state: the owner passes isExpanded, and the icon, the colours, the corners and the state told
 * to screen readers follow from it. The box and the name share one transition, so they change
 * together, in the same 300 ms that DoctorSpecialities gives to the unfolding content.
 */
import type {ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {TouchableOpacity} from '@/components'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, useTheme} from '@/theme'
import type {DoctorSpeciality} from '@/utils/doctorSpecialities'

interface SpecialityHeaderProps {
  speciality: DoctorSpeciality
  isExpanded: boolean
  onPress: (speciality: DoctorSpeciality) => void
}

/** Opens and closes what a doctor's schedule holds for one speciality. */
export function SpecialityHeader({speciality, isExpanded, onPress}: SpecialityHeaderProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityState={{expanded: isExpanded}}
      onPress={() => onPress(speciality)}
    >
      <Animated.View style={[styles.header, turning, isExpanded && styles.expandedHeader]}>
        <AppText isAnimated style={[styles.name, turning, isExpanded && styles.expandedName]}>
          {speciality.specialityName}
        </AppText>
        <TavIcon
          name={isExpanded ? 'minus' : 'plus'}
          size={rem(16)}
          color={isExpanded ? colors.staticWhite : colors.grey}
        />
      </Animated.View>
    </TouchableOpacity>
  )
}

/**
 * Reanimated animates a changed style value by itself when these properties are present, so no
 * shared value is needed. The icon has no such transition and swaps at once.
 */
const turning = {transitionProperty: 'all', transitionDuration: 300} as ViewStyle

/**
 * The expanded styles hold only what differs from the closed look. They must come after the base
 * styles in the style arrays, since the later entry wins.
 */
const useStyles = createStylesHook(colors => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderColor: colors.extraLightGrey,
    borderRadius: borderRadius.card,
    backgroundColor: colors.transparent,
  },
  // No gap to the content that unfolds below.
  expandedHeader: {
    borderColor: colors.basedBlue,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: colors.basedBlue,
  },
  name: {flex: 1, color: colors.black},
  expandedName: {color: colors.staticWhite},
}))
