import {useState} from 'react'
import {useGetErrorMessage} from '@/api'

/** The pages of a form on which a successful request leads on, and a failed one says why. */
export function useRequestSteps() {
  const {getErrorMessage} = useGetErrorMessage()
  const [step, onChangeStep] = useState(0)
  const [error, setError] = useState<string>()

  const submit = async (request: () => Promise<unknown>, nextStep = step) => {
    setError(undefined)
    try {
      await request()
      // Whoever has gone back meanwhile stays there.
      onChangeStep(current => (current === step ? nextStep : current))
    } catch (failure) {
      setError(getErrorMessage(failure))
    }
  }

  return {step, onChangeStep, error, submit}
}
