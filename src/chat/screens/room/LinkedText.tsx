import type {StyleProp, TextStyle} from 'react-native'
import {openAddress} from '@/utils/openAddress'
import {splitByPhones} from '@/utils/phone'
import {usePhoneNumberActions} from '../../hooks'
import {ChatText} from '../parts/ChatText'

interface LinkedTextProps {
  text: string
  /** The name of a file may look like an address. */
  withAddresses?: boolean
  style?: StyleProp<TextStyle>
}

const ADDRESS = /(https?:\/\/[^\s<>"]+[^\s<>".,;:!?)]|[\w.+-]+@[\w-]+(?:\.[\w-]+)+)/gi
/** "12.05.2030" is no number to call. */
const DATE = /^\d{1,2}\.\d{2}\.\d{4}$/

/** A message whose web addresses, e-mail addresses and phone numbers can be pressed. */
export function LinkedText({text, withAddresses = true, style}: LinkedTextProps) {
  const {showPhoneActions} = usePhoneNumberActions()
  const link = (part: string, key: string, onPress: () => void) => (
    <ChatText
      key={key}
      role="link"
      onPress={onPress}
      style={[style, {textDecorationLine: 'underline'}]}
    >
      {part}
    </ChatText>
  )

  return (
    <ChatText style={style}>
      {/* Every second piece is an address. */}
      {text.split(ADDRESS).map((piece, place) => {
        if (place % 2 && withAddresses) {
          const address = piece.includes('://') ? piece : `mailto:${piece}`
          return link(piece, `${place}`, () => openAddress(address))
        }
        return splitByPhones(piece).map((part, index) =>
          part.phone && !DATE.test(part.text)
            ? link(part.text, `${place}-${index}`, () => showPhoneActions(part.phone ?? ''))
            : part.text,
        )
      })}
    </ChatText>
  )
}
