import {type PropsWithChildren, useEffect} from 'react'
import {Guard} from '@/components'
import {translate} from '@/i18n'
import {type RootState, selectCurrentScreen, useAppSelector} from '@/store'
import {showFlashMessage} from '@/utils/flashMessage'

interface OverlayProps extends PropsWithChildren {
  /** When this value changes, content that couldn't be rendered is tried again. */
  of?: (state: RootState) => unknown
  close?: () => void
}

/** Content that lies over the scenes. If it can't be rendered, it closes and a flash message says so. */
export const Overlay = ({of = selectCurrentScreen, close, children}: OverlayProps) => (
  <Guard of={useAppSelector(of)} renderFailure={() => <Farewell close={close} />}>
    {children}
  </Guard>
)

function Farewell({close}: Pick<OverlayProps, 'close'>) {
  useEffect(() => {
    close?.()
    showFlashMessage({text: translate('errors.somethingWentWrong'), kind: 'warning'})
  }, [close])
  return null
}
