import {useRef, useState} from 'react'
import {useAuthMutations} from '@/session'

type SignIn = ReturnType<typeof useAuthMutations>['signIn']

/** Signs in once, however often it is asked to meanwhile. Failures reach the caller. */
export function useSignInWithEmail() {
  const {signIn} = useAuthMutations()
  const [isProcessing, setIsProcessing] = useState(false)
  // A second press may come before the first one is rendered.
  const isRunning = useRef(false)

  const mark = (isBusy: boolean) => {
    isRunning.current = isBusy
    setIsProcessing(isBusy)
  }

  return {
    isProcessing,
    signIn: async (...values: Parameters<SignIn>) => {
      if (isRunning.current) return
      mark(true)
      await signIn(...values).finally(() => mark(false))
    },
  }
}
