/** The part of the way that counts as meant, not as a trembling finger. */
const MEANT = 0.1

/**
 * Where content that was let go at `offset` comes to rest. It goes on in the direction it was moved
 * in from its last place, `from`: a wheel moves it too little to pass the middle.
 */
export function chooseSnapPlace(offset: number, from: number, snapTo?: number | number[]) {
  const [before, after] = getNeighbours(offset, snapTo)
  if (before === undefined || after === undefined) return offset
  const meant = (after - before) * MEANT
  if (offset - from > 0) return offset - before > meant ? after : before
  return after - offset > meant ? before : after
}

/** Nothing where the content runs free. */
function getNeighbours(offset: number, snapTo: number | number[] = []) {
  if (typeof snapTo === 'number') {
    const place = Math.floor(offset / snapTo) * snapTo
    return snapTo > 0 ? [place, place + snapTo] : []
  }
  const after = snapTo.findIndex(place => place > offset)
  return after > 0 ? [snapTo[after - 1], snapTo[after]] : []
}
