import type {AlertButton, AlertOptions} from 'react-native'
import {nativeAlert} from '@/platform/alert'

/** The phone's own alert box, always in the phone's own appearance. */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => nativeAlert(title, message, buttons, {...options, userInterfaceStyle: undefined})
