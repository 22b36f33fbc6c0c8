import {useEffect, useState} from 'react'
import {View, type ViewProps} from 'react-native'

/** Who takes a press for an unheard one presses again, up to 1.3 seconds later. */
const FIRST_MOMENT = 1400

interface PressShieldProps extends ViewProps {
  /** Another value begins another first moment: the step of a form, the record that is shown. */
  of?: string | number
  /** How long the first moment is, in milliseconds. */
  time?: number
}

/**
 * Takes no press in its first moment. The second tap of a double one lands on whatever stands there
 * by then, and must not book, pay, cancel or delete anything.
 */
export function PressShield({of = '', time = FIRST_MOMENT, style, ...viewProps}: PressShieldProps) {
  const [openFor, setOpenFor] = useState<string | number>()
  const isClosed = openFor !== of

  useEffect(() => {
    const timer = setTimeout(() => setOpenFor(of), time)
    return () => clearTimeout(timer)
  }, [of, time])

  return <View {...viewProps} style={[style, isClosed && {pointerEvents: 'none'}]} />
}
