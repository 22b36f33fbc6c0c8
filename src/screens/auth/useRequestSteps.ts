import {useRef, useState} from 'react'
import {useGetErrorMessage} from '@/api'

/** The pages of a form on which a successful request leads on, and a failed one says why. */
export function useRequestSteps() {
  const {getErrorMessage} = useGetErrorMessage()
  const [step, onChangeStep] = useState(0)
  const [error, setError] = useState<string>()
  const isRunning = useRef(false)
  const [isLoading, setIsLoading] = useState(false)

  const mark = (isBusy: boolean) => {
    isRunning.current = isBusy
    setIsLoading(isBusy)
  }

  const submit = async (request: () => Promise<unknown>, nextStep = step) => {
    if (isRunning.current) return
    mark(true)
    setError(undefined)
    try {
      await request()
      // A patient who has gone back meanwhile stays there.
      onChangeStep(current => (current === step ? nextStep : current))
    } catch (failure) {
      setError(getErrorMessage(failure))
    }
    mark(false)
  }

  return {step, onChangeStep, error, isLoading, submit}
}
