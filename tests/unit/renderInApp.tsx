import {QueryClientProvider} from '@tanstack/react-query'
import {renderHook} from '@testing-library/react'
import type {PropsWithChildren} from 'react'
import {Provider} from 'react-redux'
import {queryClient} from '@/api'
import {LanguageProvider} from '@/i18n'
import {applicationStore, setIsPinPassed, setTokens} from '@/store'

/** What hooks of the app's data rely on. */
const App = ({children}: PropsWithChildren) => (
  <Provider store={applicationStore}>
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>{children}</LanguageProvider>
    </QueryClientProvider>
  </Provider>
)

/** Uses a hook as a screen would. */
export function renderInApp<Result, Props>(hook: (props: Props) => Result, initialProps?: Props) {
  return renderHook(hook, {wrapper: App, initialProps})
}

/** A patient who has passed the PIN; nothing is read yet. */
export function signIn() {
  queryClient.clear()
  applicationStore.dispatch(setTokens({authToken: 'token', refreshToken: 'refresh'}))
  applicationStore.dispatch(setIsPinPassed(true))
}
