/** React Native's own animations. The value jumps to its end when the duration has passed. */
import {tellApp} from './globals'
import {setTimer} from './host'
import {playModule} from './modules'

type Animation = {type: string; frames?: number[]; toValue: number}
type End = (result: {finished: boolean; value: number; offset: number}) => void
const running = new Map<number, (isFinished: boolean) => void>()

playModule('NativeAnimatedModule', {
  startAnimatingNode(id: number, node: number, {frames, toValue}: Animation, tell: End) {
    running.set(id, isFinished => {
      if (!running.delete(id)) return
      if (isFinished) tellApp('onAnimatedValueUpdate', {tag: node, value: toValue})
      tell({finished: isFinished, value: toValue, offset: 0})
    })
    setTimer(() => running.get(id)?.(true), (frames?.length ?? 15) * 16)
  },
  stopAnimation: (id: number) => running.get(id)?.(false),
  getValue: (_node: number, tell: (value: number) => void) => tell(0),
  queueAndExecuteBatchedOperations: undefined,
  startOperationBatch() {},
  finishOperationBatch() {},
  createAnimatedNode() {},
  updateAnimatedNodeConfig() {},
  startListeningToAnimatedNodeValue() {},
  stopListeningToAnimatedNodeValue() {},
  connectAnimatedNodes() {},
  disconnectAnimatedNodes() {},
  setAnimatedNodeValue() {},
  setAnimatedNodeOffset() {},
  flattenAnimatedNodeOffset() {},
  extractAnimatedNodeOffset() {},
  connectAnimatedNodeToView() {},
  disconnectAnimatedNodeFromView() {},
  restoreDefaultValues() {},
  dropAnimatedNode() {},
  addAnimatedEventToView() {},
  removeAnimatedEventFromView() {},
})
