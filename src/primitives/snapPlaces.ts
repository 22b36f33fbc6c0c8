/** The part of the way that counts as meant, not as a trembling finger. */
const MEANT = 0.1

/**
 * Where content that has run from `from` to `offset` by itself comes to rest: at the next place on its
 * way, for a wheel or a flick moves it too little to pass the middle. A finger that has let go of it
 * at rest means the nearest place.
 */
export function chooseSnapPlace(offset: number, from: number, snapTo?: number | number[]) {
  const [before, after] = getNeighbours(offset, snapTo)
  if (before === undefined || after === undefined) return offset
  const meant = (after - before) * MEANT
  if (Math.abs(offset - from) <= meant) return offset - before < after - offset ? before : after
  if (offset > from) return offset - before > meant ? after : before
  return after - offset > meant ? before : after
}

/** No further than the pages on both sides of where it was left. */
export function stayOnPage(offset: number, from: number, pageSize?: number | number[]) {
  if (typeof pageSize !== 'number' || pageSize <= 0) return offset
  const page = from / pageSize
  const [first, last] = [Math.ceil(page - 1) * pageSize, Math.floor(page + 1) * pageSize]
  return Math.min(Math.max(offset, first), last)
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
