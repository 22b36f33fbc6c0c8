import {usePinInfo} from '@/hooks'
import {useRoute} from '@/scenes'
import {PinCodeInput} from './PinCodeInput'
import {PinFlowPage} from './PinFlowPage'

/** Lets a flow go on once the patient has shown that they know the PIN. */
export function CheckPinScreen() {
  const {onSuccess} = useRoute<'CheckPin'>().params
  const {pin} = usePinInfo()

  return (
    <PinFlowPage>
      <PinCodeInput onValidate={typed => typed === pin} onSubmit={onSuccess} />
    </PinFlowPage>
  )
}
