import {StyleSheet, View} from 'react-native'
import {Loader} from '@/components'
import {AppText, rem, useTheme} from '@/theme'

export const PIN_LENGTH = 4
const PLACES = Array.from({length: PIN_LENGTH}, (_, place) => place)

interface PinDotsProps {
  title: string
  /** The digits typed so far. */
  value: string
  isLoading?: boolean
}

/** How much of a PIN has been typed. */
export function PinDots({title, value, isLoading = false}: PinDotsProps) {
  const {colors} = useTheme()
  return (
    <View>
      <AppText type="h3" align="center">
        {title}
      </AppText>
      <View
        role="progressbar"
        aria-label={title}
        aria-valuemax={PIN_LENGTH}
        aria-valuenow={value.length}
        style={styles.dots}
      >
        {isLoading ? (
          <Loader bare small />
        ) : (
          PLACES.map(place => (
            <View
              key={place}
              style={[
                styles.dot,
                {borderColor: colors.lightGrey},
                place < value.length && {
                  borderColor: colors.basedBlue,
                  backgroundColor: colors.basedBlue,
                },
              ]}
            />
          ))
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(15),
    height: rem(25),
    marginTop: rem(15),
  },
  dot: {width: rem(10), height: rem(10), borderRadius: rem(5), borderWidth: 1},
})
