import {View} from 'react-native'
import {Loader, Row, TouchableOpacity} from '@/components'
import {AppText, createStylesHook, type IconName, rem, TavIcon, useTheme} from '@/theme'

interface Turn {
  /** What comes next on that side, for those who can't see it. */
  label: string
  isDisabled: boolean
  onPress: () => void
}

interface CalendarHeaderProps {
  title: string
  onTitlePress?: () => void
  isLoading: boolean
  back: Turn
  forward: Turn
}

/** The month between two arrows that turn the calendar's pages. */
export function CalendarHeader({
  title,
  onTitlePress,
  isLoading,
  back,
  forward,
}: CalendarHeaderProps) {
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <Row>
      <Arrow icon="arrowLeftSharp" {...back} />
      <TouchableOpacity disabled={!onTitlePress} onPress={onTitlePress} style={styles.title}>
        <AppText type="h3" style={{color: colors.basedBlue}}>
          {title}
        </AppText>
        {onTitlePress && <TavIcon name="arrowDownSmall" size={rem(16)} />}
        <View style={styles.spinner}>{isLoading && <Loader bare small />}</View>
      </TouchableOpacity>
      <Arrow icon="arrowRightSharp" {...forward} />
    </Row>
  )
}

function Arrow({icon, label, isDisabled, onPress}: Turn & {icon: IconName}) {
  const {colors} = useTheme()
  const styles = useStyles()
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.arrow}
    >
      <TavIcon
        name={icon}
        size={rem(16)}
        color={isDisabled ? colors.lightGrey : colors.basedBlue}
      />
    </TouchableOpacity>
  )
}

const useStyles = createStylesHook(() => ({
  title: {flexDirection: 'row', alignItems: 'center', gap: rem(8), paddingVertical: rem(10)},
  // Beside the title, so that the title doesn't move while days are read.
  spinner: {position: 'absolute', left: '100%', marginLeft: rem(8)},
  arrow: {padding: rem(12)},
}))
