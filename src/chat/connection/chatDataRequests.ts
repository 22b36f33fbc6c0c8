import {SOCKET_ACK_TIMEOUT} from './socketAnswers'

/**
 * The chat data are asked for by one event and come by another. `refresh` ends only with an answer that
 * was asked for since it was called: an earlier one may lack the latest message.
 */
export function createChatDataRequests(emit: () => void) {
  let last = 0
  let unanswered: number[] = []
  const waiting = new Set<{since: number; finish: (isFresh: boolean) => void}>()

  const ask = () => {
    unanswered.push(++last)
    emit()
  }

  return {
    ask,
    /** On a new connection: what was asked over the old one won't be answered. */
    begin() {
      unanswered = []
      ask()
    },
    onAnswer() {
      const answered = unanswered.shift() ?? 0
      for (const {since, finish} of waiting) if (since <= answered) finish(true)
    },
    /** The chat is closed, and nobody will answer. */
    end() {
      for (const {finish} of waiting) finish(false)
    },
    /** Without a connection it waits for the next one. */
    refresh: (isOnline: boolean) =>
      new Promise<boolean>(resolve => {
        if (isOnline) ask()
        const waiter = {
          since: isOnline ? last : last + 1,
          finish(isFresh: boolean) {
            clearTimeout(timer)
            waiting.delete(waiter)
            resolve(isFresh)
          },
        }
        const timer = setTimeout(() => {
          unanswered = []
          waiter.finish(false)
        }, SOCKET_ACK_TIMEOUT)
        waiting.add(waiter)
      }),
  }
}
