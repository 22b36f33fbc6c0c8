import {ModalWindow as PlatformWindow} from '@/primitives/modalWindow'
import type {ModalWindowProps} from '@/primitives/modalWindow.types'
import {CannotRender} from '../pages/CannotRender'
import {Guard} from '../pages/Guard'

/** A window of its own above the whole app. */
export const ModalWindow = ({children, ...windowProps}: ModalWindowProps) => (
  <PlatformWindow {...windowProps}>
    <Guard
      of={children}
      renderFailure={retry => <CannotRender onRetry={retry} onBack={windowProps.onBack} />}
    >
      {children}
    </Guard>
  </PlatformWindow>
)
