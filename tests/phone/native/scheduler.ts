/** Runs React's tasks as React Native's own scheduler does: the most urgent first, events in between. */
import {host} from './host'

type Task = {
  priority: number
  expiresAt: number
  callback?: (isLate: boolean) => unknown
}

/** How long a task of each priority may wait, in milliseconds. */
const LIMITS = [0, -1, 250, 5_000, 10_000, 300_000]

const tasks: Task[] = []
let running: Task | undefined
let isAwaited = false

function runNext() {
  isAwaited = false
  const task = tasks[0]
  if (!task) return
  const {callback} = task
  task.callback = undefined
  running = task
  try {
    const rest = callback?.(task.expiresAt <= host.clock.now())
    if (typeof rest === 'function') task.callback = rest as Task['callback']
  } finally {
    running = undefined
    if (!task.callback) tasks.splice(tasks.indexOf(task), 1)
    awaitTurn()
  }
}

function awaitTurn() {
  if (isAwaited || !tasks.length) return
  isAwaited = true
  host.runSoon(runNext)
}

Object.assign(globalThis, {
  nativeRuntimeScheduler: {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback(priority: number, callback: Task['callback']) {
      const task = {priority, callback, expiresAt: host.clock.now() + (LIMITS[priority] ?? 0)}
      const place = tasks.findIndex(other => other.expiresAt > task.expiresAt)
      tasks.splice(place < 0 ? tasks.length : place, 0, task)
      awaitTurn()
      return task
    },
    unstable_cancelCallback(task: Task) {
      task.callback = undefined
    },
    unstable_getCurrentPriorityLevel: () => running?.priority ?? 3,
    unstable_shouldYield: () => tasks.some(task => task.callback) && tasks[0] !== running,
    unstable_requestPaint() {},
    unstable_now: host.clock.uptime,
  },
})
