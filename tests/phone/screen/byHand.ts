/** A simulated phone whose time runs, for a person in place of a flow. */
import {startPhone} from '../phone'
import {box, toHtml} from './html'
import {renderPage} from './picture'
import {KEYBOARD, type Window} from './tree'

type Point = {x: number; y: number}

/** Each step lets so many milliseconds pass, on the phone as in reality. */
const MOMENT = 16

const over = {position: 'absolute', left: 0, right: 0, bottom: 0, background: '#cdd2d8'}

/** The phone's own buttons let through what lies beneath them, but no finger. */
const BUTTONS = {
  ...over,
  background: '#0003',
  font: '20px/48px sans-serif',
  'text-align': 'center',
  'word-spacing': '80px',
}

/** Each part of a dialog may be a button. */
const renderDialog = (text: string) =>
  box(
    {...over, top: 0, background: '#0008', padding: '200px 30px', font: '16px sans-serif'},
    text
      .split(' | ')
      .map(part => `<button>${toHtml(part)}</button>`)
      .join(''),
  )

export async function openPhone(settings: Parameters<typeof startPhone>[0], window: Window) {
  const phone = await startPhone({...settings, ...window})
  const {device} = phone
  let isOn = true
  let end: unknown

  async function run() {
    while (isOn) {
      const moment = new Promise(resolve => setTimeout(resolve, MOMENT))
      await Promise.all([phone.pass(MOMENT), moment])
    }
  }
  run().catch(error => {
    end = error
    console.error(error)
  })

  const hands = {
    down({x, y}: Point) {
      if (y >= window.height - device.world.buttons) return
      device.touchPlace({x, y})
    },
    move: ({x, y}: Point) => device.moveBy(x, y),
    up: () => device.liftUp(),
    wheel({x, y, by}: Point & {by: Point}) {
      hands.down({x, y})
      hands.move(by)
      hands.up()
    },
    key: ({key}: {key: string}) => device.pressKey(key),
    back: () => device.pressBack(),
    answer: ({text}: {text: string}) => device.pressInDialog(text),
  }

  return {
    hands,
    render() {
      const {width, height} = window
      const dialog = end ? String(end) : device.dialogText()
      return box(
        {position: 'relative', overflow: 'clip', width, height},
        renderPage(device.shownTree(), device.placeViews(), window) +
          (device.isKeyboardShown() ? box({...over, height: KEYBOARD}) : '') +
          box({...BUTTONS, height: device.world.buttons}, '◁ ○ ▢') +
          (dialog ? renderDialog(dialog) : ''),
      )
    },
    stop() {
      isOn = false
      return phone.stop()
    },
  }
}
