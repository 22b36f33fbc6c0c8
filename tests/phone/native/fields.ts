/** Text fields, and the keyboard that comes with them. */
import {KEYBOARD, type View} from '../screen/tree'
import {tellApp} from './globals'
import {host, setTimer} from './host'
import {playModule} from './modules'
import {isScrollable} from './scroll'
import {boxOf, change, currentProps, findViews, fire, onCommand, viewOf, whenRendered} from './tree'

let focused: number | undefined
/** How often the phone has changed each field. The app's answer to an older text is out of date. */
const counts = new Map<number, number>()

playModule('KeyboardObserver', {})
playModule('KeyboardController', {
  getConstants: () => ({}),
  setInputMode() {},
  setDefaultMode() {},
  preload() {},
  async viewPositionInWindow(tag: number) {
    const {pageX: x, pageY: y, width, height} = boxOf(viewOf(tag))
    return {x, y, width, height}
  },
  dismiss: () => void hideKeyboard(),
})

const holds = (view: View, tag: number): boolean =>
  view.tag === tag || view.children.some(child => holds(child, tag))

/** Tells the keyboard library where the field and its caret lie, so that it can keep them in sight. */
function tellPlace(field: View | undefined) {
  if (!field || field.tag !== focused) return
  const [layer] = findViews(/^KeyboardControllerView$/)
  const target = field.tag
  const {pageX: absoluteX, pageY: absoluteY, ...layout} = boxOf(field)
  const around = findViews(/./).filter(view => isScrollable(view) && holds(view, target))
  fire(layer, 'topFocusedInputLayoutChanged', {
    target,
    parentScrollViewTarget: around.at(-1)?.tag ?? -1,
    layout: {...layout, absoluteX, absoluteY},
  })
  const caret = {x: 0, y: layout.height, position: String(currentProps(field).text ?? '').length}
  fire(layer, 'topFocusedInputSelectionChanged', {target, selection: {start: caret, end: caret}})
}

let isUp = false

/** The keyboard says that it will come or go, moves, and says that it did: also where it serves another field. */
function moveKeyboard(isShown: boolean) {
  const [layer] = findViews(/^KeyboardControllerView$/)
  const {width, height} = host.window
  const keyboard = isShown ? KEYBOARD : 0
  const movement = {height: keyboard, progress: Number(isShown), duration: 0, target: focused ?? -1}
  const name = isShown ? 'Show' : 'Hide'
  tellPlace(viewOf(focused))
  tellApp(`KeyboardController::keyboardWill${name}`, movement)
  fire(layer, 'topKeyboardMoveStart', movement)
  fire(layer, 'topKeyboardMove', movement)
  tellApp(`KeyboardController::keyboardDid${name}`, movement)
  fire(layer, 'topKeyboardMoveEnd', movement)
  if (isUp !== isShown) {
    tellApp(`keyboardDid${name}`, {
      endCoordinates: {screenX: 0, screenY: height - keyboard, width, height: keyboard},
      duration: 0,
      easing: 'keyboard',
    })
  }
  isUp = isShown
}

/** The keyboard comes a moment after the focus. */
const UNTIL_KEYBOARD = 150

export function focus(field: View) {
  if (focused === field.tag) return
  leave()
  focused = field.tag
  fire(field, 'topFocus')
  tellPlace(field)
  setTimer(() => focused === field.tag && moveKeyboard(true), UNTIL_KEYBOARD)
}

function leave() {
  const field = viewOf(focused)
  const hadFocus = focused !== undefined
  focused = undefined
  fire(field, 'topBlur')
  fire(field, 'topEndEditing', {text: field?.props.text})
  return hadFocus
}

/** False where no keyboard was shown. */
export function hideKeyboard() {
  if (!leave()) return false
  moveKeyboard(false)
  return true
}

/** A keyboard for passwords knows one line, whatever the field wants. */
const takesLines = ({props: {multiline, keyboardType}}: View) =>
  multiline && keyboardType !== 'visible-password'

export function type(field: View, typed: string) {
  const text = takesLines(field) ? typed : typed.replaceAll('\n', '')
  focus(field)
  const eventCount = (counts.get(field.tag) ?? 0) + 1
  counts.set(field.tag, eventCount)
  change(field, {text})
  fire(viewOf(field.tag), 'topChange', {text, eventCount})
  setTimer(() => tellPlace(viewOf(field.tag)), 20)
}

/** The key that ends the text, or goes on to the next field. */
export function pressEnter() {
  const field = viewOf(focused)
  if (!field) throw new Error('No field has the focus')
  fire(field, 'topSubmitEditing', {text: field.props.text})
  if (field.props.submitBehavior !== 'submit') hideKeyboard()
}

export const focusedField = () => viewOf(focused)
export const isKeyboardShown = () => focused !== undefined

/** Any key, by the name that a browser gives it. */
export function pressKey(key: string) {
  const field = viewOf(focused)
  if (!field) return
  const {text = ''} = currentProps(field)
  if (key === 'Enter' && !takesLines(field)) pressEnter()
  else if (key === 'Backspace') type(field, text.slice(0, -1))
  else if (key === 'Enter') type(field, `${text}\n`)
  else if (key.length === 1) type(field, text + key)
}

const isField = /TextInput$/
whenRendered(isField, view => {
  if (view.props.autoFocus) setTimer(() => focus(view), 1)
  if (view.props.caretHidden) host.fault('Nothing can be pasted into a field with caretHidden')
})
// What the app answers takes the place of what was typed, unless more was typed since.
whenRendered(
  isField,
  view => {
    const {text, mostRecentEventCount = 0} = view.props
    if (text !== undefined && mostRecentEventCount >= (counts.get(view.tag) ?? 0)) {
      change(view, {text})
    }
  },
  ({props}) => [props.text, props.mostRecentEventCount],
)

onCommand('focus', focus)
onCommand('blur', view => {
  if (focused === view.tag) hideKeyboard()
})
onCommand('setTextAndSelection', (view, [eventCount, text]) => {
  const isOutOfDate = (eventCount as number) < (counts.get(view.tag) ?? 0)
  if (text !== null && !isOutOfDate) change(view, {text})
})
// The keyboard's own layer asks where the field lies.
onCommand('synchronizeFocusedInputLayout', () => {})
