import {type PropsWithChildren, useEffect} from 'react'
import {Guard} from '@/components'
import {translate} from '@/i18n'
import {type RootState, selectCurrentScreen, useAppSelector} from '@/store'
import {showFlashMessage} from '@/utils/flashMessage'

interface OverlayProps extends PropsWithChildren {
  /** What it shows. With the next value it is worth another attempt. */
  of?: (state: RootState) => unknown
  close?: () => void
}

/** What lies over the scenes. When it can't be drawn it makes way for them, with a word. */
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
