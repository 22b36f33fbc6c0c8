import {Text} from 'react-native'
import {openLink} from '@/platform/links'
import {useTheme} from './ThemeProvider'

const PHONE = /([+]?\d\s?[(]?\d{3}[)]?\s?\d{3}-?\d{2}-?\d{2})/

// Where nothing can dial there is nothing to tell: the number stays readable.
const call = (phone: string) => openLink(`tel:${phone.replace(/[^\d+]/g, '')}`).catch(() => {})

/** The text with its phone numbers as links to the dialer. */
export function PhoneLinks({text}: {text: string}) {
  const {colors} = useTheme()

  // Splitting at a captured pattern puts the numbers at the odd places.
  return text.split(PHONE).map((part, index) =>
    index % 2 === 0 ? (
      part
    ) : (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a number may stand in the text twice
        key={index}
        accessibilityRole="link"
        style={{color: colors.basedBlue}}
        onPress={() => call(part)}
      >
        {part}
      </Text>
    ),
  )
}
