import {QueryClientProvider} from '@tanstack/react-query'
import {render, renderHook} from '@testing-library/react'
import type {PropsWithChildren, ReactNode} from 'react'
import {Provider} from 'react-redux'
import {AppInfoProvider, queryClient} from '@/api'
import {LanguageProvider} from '@/i18n'
import {applicationStore, setIsPinPassed, setTokens} from '@/store'
import {ThemeProvider} from '@/theme'

// A failed read is made again at once.
const {queries} = queryClient.getDefaultOptions()
queryClient.setDefaultOptions({queries: {...queries, retryDelay: 0}})

/** The providers that screens and their hooks need. */
const App = ({children}: PropsWithChildren) => (
  <Provider store={applicationStore}>
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <AppInfoProvider>
          <ThemeProvider>{children}</ThemeProvider>
        </AppInfoProvider>
      </LanguageProvider>
    </QueryClientProvider>
  </Provider>
)

/** Uses a hook as a screen would. */
export function renderInApp<Result, Props>(hook: (props: Props) => Result, initialProps?: Props) {
  return renderHook(hook, {wrapper: App, initialProps})
}

export const showInApp = (content: ReactNode) => render(content, {wrapper: App})

/** A patient who has passed the PIN; nothing is read yet. */
export function signIn() {
  queryClient.clear()
  applicationStore.dispatch(setTokens({authToken: 'token', refreshToken: 'refresh'}))
  applicationStore.dispatch(setIsPinPassed(true))
}
