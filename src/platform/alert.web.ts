import type {Alert, AlertButton, AlertOptions} from 'react-native'
import {appColors} from '@/config/colors'
import {DOUBLE_TAP} from '@/config/doubleTap'
import {onHardwareBack} from './back'

/** The brand's colour as it can be read on the dialog's background, light or dark. */
const readable = (color: 'basedBlue' | 'redBrick') =>
  `light-dark(${appColors[color]}, color-mix(in srgb, ${appColors[`${color}_darkTheme`]} 60%, white))`

const css = `
  [role=alertdialog] {
    box-sizing: border-box; width: min(320px, calc(100vw - 48px)); max-height: calc(100vh - 48px);
    padding: 24px 24px 12px; overflow: auto; border: 0; border-radius: 16px;
    background: light-dark(#fff, #2c2c2e); color: light-dark(#222, #f2f2f2);
    font: 16px/1.4 system-ui, sans-serif; box-shadow: 0 12px 40px rgb(0 0 0 / .25);
  }
  [role=alertdialog]::backdrop { background: rgb(0 0 0 / .4) }
  [role=alertdialog] h2 { margin: 0; font-size: 18px; font-weight: 600; overflow-wrap: anywhere }
  [role=alertdialog] p { margin: 12px 0 0; white-space: pre-line; overflow-wrap: anywhere }
  [role=alertdialog] div { display: flex; flex-wrap: wrap; justify-content: flex-end; margin: 12px -12px 0 }
  [role=alertdialog] button {
    min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none; cursor: pointer;
    font: inherit; font-weight: 600; color: ${readable('basedBlue')};
  }
  [role=alertdialog] button[data-style=destructive] { color: ${readable('redBrick')} }
`

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') =>
  Object.assign(document.createElement(tag), {textContent: text})

function makeButton({text = 'OK', style = 'default'}: AlertButton) {
  const button = element('button', text)
  button.type = 'button'
  button.dataset.style = style
  return button
}

/**
 * When a dialog closes, the text field behind it gets the focus back. In Chromium it then shows a caret but
 * takes no keys until it is focused once more.
 */
function letFieldTakeKeys() {
  const field = document.activeElement
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return
  field.blur()
  field.focus()
}

/** Resolves when the alert has been answered. */
function show(title: string, message = '', buttons: AlertButton[], options: AlertOptions) {
  const cancelButton =
    buttons.find(({style}) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined)

  const dialog = element('dialog')
  dialog.setAttribute('role', 'alertdialog')
  dialog.setAttribute('aria-label', title || message)
  const row = element('div')
  if (title) dialog.append(element('h2', title))
  if (message) dialog.append(element('p', message))
  dialog.append(row)

  return new Promise<void>(resolve => {
    const close = (handler?: () => void) => {
      stopListening()
      dialog.close()
      dialog.remove()
      letFieldTakeKeys()
      resolve()
      handler?.()
    }
    const cancel = () => {
      if (options.cancelable) close(options.onDismiss)
      else if (cancelButton) close(cancelButton.onPress)
      return true
    }
    const stopListening = onHardwareBack(cancel, {isOverlay: true})

    // A browser on a phone may close a dialog by itself when Back is pressed.
    dialog.addEventListener('cancel', event => {
      event.preventDefault()
      cancel()
    })
    // Not at once: the second tap of a double tap on the opening button falls beside the dialog.
    setTimeout(() => {
      dialog.addEventListener('click', event => {
        if (event.target === dialog && options.cancelable) cancel()
      })
    }, DOUBLE_TAP)
    for (const button of buttons) {
      const view = makeButton(button)
      view.autofocus = button === (cancelButton ?? buttons.at(-1))
      view.addEventListener('click', () => close(button.onPress))
      row.append(view)
    }

    document.body.append(dialog)
    // Above every other layer of the page, and nothing behind it takes focus or presses.
    dialog.showModal()
  })
}

document.head.append(element('style', css))

let previous = Promise.resolve()

/** React Native's alert is an empty function in a browser. Several alerts wait for each other. */
export const nativeAlert: typeof Alert.alert = (title, message, buttons, options) => {
  const shown = buttons?.length ? buttons : [{}]
  previous = previous.then(() => show(title, message, shown, options ?? {}))
}
