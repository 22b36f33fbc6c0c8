import type {SceneParams} from '@/scenes'
import {LOGINS, PASSWORD} from '../../server/logins'
import {createClock} from './clock'
import {startApp} from './host'
import type {Kept} from './native/host'
import type {Name} from './native/names'
import type {World} from './native/world'
import {CLINIC, createNetwork} from './network'
import {createLayout} from './screen/layout'
import {DENSITY} from './screen/tree'

type Settings = {
  /** the mock server's address */
  clinic: string
  width?: number
  height?: number
  /** the phone's own setting of the letters' size */
  fontScale?: number
  world?: Partial<World>
  /** what `stop` has given: the same phone is started again */
  kept?: Kept
  link?: string
  pressedMessage?: Record<string, string>
}

/** How long something may take to be seen, by the phone's clock. */
const PATIENCE = 20_000
/** A patient looks before the next press. What follows sooner the app takes for an impatient second one. */
const BETWEEN_PRESSES = 1100
const LONG_PRESS = 500
/** Nobody presses what has only just appeared. */
const REACTION = 500

/** Errors come from contexts of their own, so none of them is one of our `Error`. */
const toText = (error: unknown) =>
  String((error as Error | undefined)?.stack ?? error)
    .split('\n')
    .slice(0, 10)
    .join('\n')

/**
 * The app on a simulated phone, at its first start. Whatever a test does here waits for what it needs. In
 * between the phone's time stands still.
 */
export async function startPhone({clinic, ...settings}: Settings) {
  const faults: string[] = []
  const notes: {what: string; details?: unknown}[] = []
  const fault = (text: string, error?: unknown) =>
    void faults.push(error === undefined ? text : `${text}: ${toText(error)}`)
  const guard = (work: () => void) => {
    try {
      work()
    } catch (error) {
      fault('The app was closed', error)
    }
  }
  const clock = createClock(guard)
  const network = createNetwork(clock, clinic)
  const window = {
    width: settings.width ?? 1080 / DENSITY,
    height: settings.height ?? 2340 / DENSITY,
    fontScale: settings.fontScale ?? 1,
  }
  const place = await createLayout()
  const device = startApp({
    ...settings,
    clock,
    network,
    clinicAddress: CLINIC,
    window,
    layOut: roots => place(roots, window),
    runSoon(work) {
      const end = clock.begin()
      setImmediate(() => {
        end()
        guard(work)
      })
    },
    fault,
    note: (what, details) => void notes.push({what, details}),
    encode: text => new TextEncoder().encode(text),
    decode: bytes => Buffer.from(bytes).toString(),
  })

  /** On a phone the app would be gone now, so nothing can go on. */
  function stopAtFault() {
    if (faults.length) throw new Error(faults.splice(0).join('\n'))
  }

  async function pass(time: number) {
    for (const end = clock.now() + time; clock.now() < end; stopAtFault()) await clock.turn()
  }

  /** Looks again and again, as a person does: not at each moment. */
  async function until(isSo: () => unknown, what: () => string) {
    for (const end = clock.now() + PATIENCE; !isSo(); await pass(100)) {
      if (clock.now() >= end) throw new Error(what())
    }
    stopAtFault()
  }

  const phone = {
    device,
    /** Whatever would have closed the app on a phone, or renders without end. It stops the flow. */
    faults,
    /** What the phone was asked for beyond the app: opened links, shared files. */
    notes,
    pass,
    until,
    seen: device.seenText,

    async see(text: string | RegExp) {
      await until(
        () => phone.seen().search(text) >= 0,
        () => `“${text}” isn’t seen. There is: ${phone.seen()}`,
      )
      await pass(REACTION)
    },
    /** Holds the finger on it for a time, and then looks. */
    async hold(name: Name, time: number, pause = BETWEEN_PRESSES) {
      let obstacle: string | undefined
      const touch = () => {
        guard(() => {
          obstacle = device.touch(name, time >= LONG_PRESS)
        })
        return !obstacle
      }
      await until(touch, () => `${obstacle}`)
      await pass(time)
      guard(device.liftUp)
      await pass(pause)
    },
    tap: (name: Name) => phone.hold(name, 50),
    /** The second tap comes so many milliseconds later, whatever lies there by then. */
    async doubleTap(name: Name, pause: number) {
      await phone.hold(name, 50, pause)
      guard(device.touchPlace)
      // A heavy hand.
      await pass(200)
      guard(device.liftUp)
      await pass(BETWEEN_PRESSES)
    },
    async fill(name: Name, text: string) {
      await until(
        () => device.fill(name, text),
        () => `No field “${name}” can be filled. There is: ${phone.seen()}`,
      )
      await pass(300)
    },
    async back() {
      guard(device.pressBack)
      await pass(BETWEEN_PRESSES)
    },
    /** Opens a scene by its key, without the way there. */
    async goTo<Scene extends keyof SceneParams>(scene: Scene, params?: SceneParams[Scene]) {
      device.openScene(scene, params)
      await pass(BETWEEN_PRESSES)
    },
    /** The patient does something else for a time, and comes back: by the app's icon, unless told otherwise. */
    async leaveFor(time: number, comeBack = () => device.setAppState('active')) {
      device.setAppState('background')
      await pass(100)
      clock.skip(time)
      guard(comeBack)
      await pass(BETWEEN_PRESSES)
    },
    async typePin(digits: string) {
      for (const digit of digits) await phone.tap(digit)
    },

    /** From the first start to the tabs, as a guest. */
    async enter() {
      await phone.tap('СЕМЕЙНАЯ КЛИНИКА')
      await phone.tap('Закрыть')
      await phone.see('Главная')
    },
    /** From the first start to the tabs. */
    async signIn(login: string = LOGINS.anna.login, pin = '1234') {
      await phone.enter()
      await phone.tap('Медкарта')
      await phone.fill('Email или телефон', login)
      await phone.fill('Пароль', PASSWORD)
      await phone.tap('Войти')
      await phone.typePin(pin + pin)
      await phone.tap('Не сейчас')
      await phone.see('Главная')
    },
    /** The phone is put away. What it has kept can start another one. */
    stop() {
      network.close()
      return device.keepState()
    },
  }
  return phone
}

export type Phone = Awaited<ReturnType<typeof startPhone>>
