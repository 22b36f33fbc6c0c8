import {useRef} from 'react'
import {useRoute} from '@/scenes'
import {PinCodeInput, type PinCodeInputHandle} from './PinCodeInput'
import {PinFlowPage} from './PinFlowPage'
import {storePin} from './storePin'

/** Puts a new PIN in place of the old one. */
export function CreatePinScreen() {
  const {onSuccess} = useRoute<'CreatePin'>().params
  const pad = useRef<PinCodeInputHandle>(null)

  const changePin = async (pin: string) => {
    if (await storePin(pin)) onSuccess(pin)
    else pad.current?.handleReset()
  }

  return (
    <PinFlowPage>
      <PinCodeInput ref={pad} repeat onSubmit={changePin} />
    </PinFlowPage>
  )
}
