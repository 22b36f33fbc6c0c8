/** Gestures: which handlers lie on which view. */
import {playModule} from './modules'

type Gesture = {name: string; config: object; tag?: number; actionType?: number}
const gestures = new Map<number, Gesture>()

playModule('RNGestureHandlerModule', {
  install: () => true,
  createGestureHandler: (id: number | string, tag: number, config: object) =>
    void gestures.set(tag, {name: String(id), config}),
  attachGestureHandler(id: number, tag: number, actionType: number) {
    Object.assign(gestures.get(id) ?? {}, {tag, actionType})
  },
  updateGestureHandler(id: number, config: object) {
    Object.assign(gestures.get(id) ?? {}, {config})
  },
  dropGestureHandler: (id: number) => void gestures.delete(id),
  flushOperations() {},
  handleSetJSResponder() {},
  handleClearJSResponder() {},
})
