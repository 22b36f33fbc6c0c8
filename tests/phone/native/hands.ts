/** What a person finds on the screen, and what their finger sets off. */
import {viewsAt} from '../screen/touch'
import {KEYBOARD, type View} from '../screen/tree'
import {dialogText, pressInDialog} from './dialogs'
import {focus, focusedField, type} from './fields'
import {isButton, touchDown} from './finger'
import {gesturesOn} from './gestures'
import {host} from './host'
import {openWindows} from './life'
import {fits, type Name} from './names'
import {bringToMiddle} from './scroll'
import {boxOf, fire, placeViews, shownTree} from './tree'
import {world} from './world'

const isText = /^RCT(Virtual)?Text$/
const isField = /TextInput$/

const rawTextOf = (view: View): string =>
  view.viewName === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(rawTextOf).join('')
const textOf = (view: View) => rawTextOf(view).replace(/\s+/g, ' ').trim()

/** What lies beneath another scene is out of sight and reach, and so is what is hidden. */
function visibleChildren({viewName, children}: View) {
  const isActive = ({viewName: name, props}: View) =>
    name === 'RNSScreen' && props.activityState !== 0
  const scenes = viewName === 'RNSScreenContainer' ? children.filter(isActive).slice(-1) : []
  return (scenes.length ? scenes : children).filter(
    ({props}) =>
      props.display !== 'none' && props.importantForAccessibility !== 'no-hide-descendants',
  )
}

/** What lies on the screen, each with what it lies in, the nearest first. */
function visibleViews() {
  const all: {view: View; around: View[]}[] = []
  const walk = (view: View, around: View[]) => {
    all.push({view, around})
    for (const child of visibleChildren(view)) walk(child, [view, ...around])
  }
  for (const root of shownTree()) walk(root, [])
  // A window lies over everything else.
  const window = openWindows().at(-1)?.tag
  return window === undefined
    ? all
    : all.filter(({view, around}) => [view, ...around].some(({tag}) => tag === window))
}

const fieldName = ({props}: View) => props.accessibilityLabel ?? props.placeholder ?? ''

/** All that can be read, as one text. */
export function seenText() {
  const dialog = dialogText()
  if (dialog) return dialog
  const texts = visibleViews().flatMap(({view}) => {
    if (view.viewName === 'RCTRawText') return String(view.props.text ?? '')
    if (isField.test(view.viewName)) return `[${fieldName(view)}: ${view.props.text ?? ''}]`
    return []
  })
  return texts
    .map(text => text.replace(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join(' | ')
}

type Listeners = {onClick?: unknown; accessibilityState?: {disabled?: boolean}}
/** What the app listens to on a view itself, apart from gestures. */
const listenersOf = ({instance}: View): Listeners =>
  (instance as {stateNode?: {canonical?: {currentProps: Listeners}}})?.stateNode?.canonical
    ?.currentProps ?? {}

function canBePressed(view: View) {
  const {onClick, accessibilityState} = listenersOf(view)
  return (
    (!!onClick && !accessibilityState?.disabled) ||
    gesturesOn(view).some(gesture => isButton(gesture) || /^(Tap|Manual)/.test(gesture.name))
  )
}

const buttons = () =>
  visibleViews().flatMap(({view, around}) => {
    const names = [view.props.accessibilityLabel, isText.test(view.viewName) && textOf(view)]
    const under = [view, ...around]
    return under.some(canBePressed)
      ? names.filter(Boolean).map(name => ({name: name as string, under}))
      : []
  })

export const buttonNames = () => [...new Set(buttons().map(({name}) => name))]

/** A link within a text has no place of its own. */
const placeOf = (under: View[]) => under.findIndex(({tag}) => placeViews().has(tag))

/** What lies under the phone's own buttons is out of reach. */
const isOnScreen = (x: number, y: number) =>
  x >= 0 && y >= 0 && x < host.window.width && y < host.window.height - world.buttons

/**
 * Voice and switches have no finger: Android clicks the button, or clicks it long. One of the gesture library
 * says that it was pressed, and does nothing, unless the app listens to the action.
 */
function click(button: View, isLong: boolean) {
  const actionName = isLong ? 'longpress' : 'activate'
  const actions: {name: string}[] = button.props.accessibilityActions ?? []
  if (actions.some(({name}) => name === actionName)) {
    fire(button, 'topAccessibilityAction', {actionName})
  } else if (!isLong && listenersOf(button).onClick) fire(button, 'topClick')
  else host.fault(`“${textOf(button)}” can’t be pressed without a finger: see pressWithoutFinger`)
}

/** Presses the middle of a button, as long as nothing else lies there. */
function touchMiddle(under: View[], isLong: boolean) {
  const inText = placeOf(under)
  const {pageX, pageY, width, height} = boxOf(under[inText])
  const [x, y] = [pageX + width / 2, pageY + height / 2]
  if (!isOnScreen(x, y)) return false
  const reached = [...under.slice(0, inText), ...viewsAt(shownTree(), placeViews(), x, y)]
  const button = reached.find(canBePressed)
  if (!button || button.tag !== under.find(canBePressed)?.tag) return false
  lastPlace = {x, y}
  if (world.hasFinger) touchDown(reached, x, y)
  else click(button, isLong)
  return true
}

let lastPlace = {x: 0, y: 0}

/** Puts a finger anywhere; without a place where it was last. */
export function touchPlace({x, y} = lastPlace) {
  touchDown(viewsAt(shownTree(), placeViews(), x, y), x, y)
}

/** Puts a finger on the button of this name or text. Gives the reason where that can't be done yet. */
export function touch(name: Name, isLong = false) {
  if (dialogText()) return pressInDialog(name) ? undefined : `“${name}” isn’t in the dialog`
  const found = buttons().filter(button => fits(name, button.name))
  const under = found.at(-1)?.under
  if (!under) return `“${name}” isn’t among the buttons: ${buttonNames().join(', ')}`
  if (found.reverse().some(button => touchMiddle(button.under, isLong))) return undefined
  const inText = placeOf(under)
  return bringToMiddle(under[inText], under.slice(inText + 1))
    ? `“${name}” is being scrolled to`
    : `A finger can’t reach “${name}”`
}

type Navigation = {navigate: (scene: string, params?: object) => void}

/** Opens any scene, without the way there. */
export const openScene = (scene: string, params?: object) =>
  (globalThis as unknown as {navigationService: Navigation}).navigationService.navigate(
    scene,
    params,
  )

const findField = (name: Name) =>
  visibleViews()
    .map(({view}) => view)
    .findLast(view => isField.test(view.viewName) && fits(name, fieldName(view)))

/** Where the middle of a text or of a button with this name lies. */
export function middleOf(name: Name) {
  const found = visibleViews().find(
    ({view}) =>
      fits(name, view.props.accessibilityLabel ?? '') ||
      (isText.test(view.viewName) && fits(name, textOf(view))),
  )
  const {pageX, pageY, width, height} = boxOf(found?.view)
  return {x: pageX + width / 2, y: pageY + height / 2}
}

export const heightOfField = (name: Name) => boxOf(findField(name)).height

/** Puts the caret into a field, and types nothing yet. */
export function pressField(name: Name) {
  const field = findField(name)
  if (field) focus(field)
  return !!field
}

/** Types into the field of this name. False where there is none, or it takes no text. */
export function fill(name: Name, text: string) {
  const field = findField(name)
  if (!field || field.props.editable === false) return false
  type(field, text)
  return true
}

/** Whether who types sees it: the field lies neither under the keyboard nor out of its page. */
export function isTypingSeen() {
  const field = focusedField()
  const {pageX, pageY, width, height} = boxOf(field)
  const [x, y] = [pageX + width / 2, pageY + height / 2]
  return (
    y < host.window.height - KEYBOARD &&
    viewsAt(shownTree(), placeViews(), x, y).some(({tag}) => tag === field?.tag)
  )
}
