/** The system's own dialogs, which lie over everything. */
import {host} from './host'
import {isInFront} from './life'
import {playModule} from './modules'
import {fits, type Name} from './names'

type Dialog = {title?: string; message?: string} & Record<string, string | undefined>
type Answer = (action: string, button?: number) => void

const BUTTONS = {buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3}
const open: {dialog: Dialog; answer: Answer}[] = []

playModule('DialogManagerAndroid', {
  getConstants: () => ({buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...BUTTONS}),
  // What comes while another app lies in front is never shown.
  showAlert(dialog: Dialog, _fail: Answer, answer: Answer) {
    if (isInFront()) open.push({dialog, answer})
    else host.note('alert lost', dialog.message ?? dialog.title)
  },
})
playModule('ToastAndroid', {
  getConstants: () => ({SHORT: 0, LONG: 1, TOP: 0, BOTTOM: 0, CENTER: 0}),
  show: (text: string) => host.note('toast', text),
})

export function dialogText() {
  const dialog = open.at(-1)?.dialog
  const names = ['title', 'message', ...Object.keys(BUTTONS)]
  return dialog && names.flatMap(name => dialog[name] ?? []).join(' | ')
}

/** Presses a button of the topmost dialog. False where none bears this text. */
export function pressInDialog(text: Name) {
  const top = open.at(-1)
  const button = Object.entries(BUTTONS).find(([name]) => fits(text, top?.dialog[name]))
  if (!top || !button) return false
  open.pop()
  top.answer('buttonClicked', button[1])
  return true
}
