/** A finger that moves less than this part of the way has only trembled. */
const MEANT = 0.1

/**
 * Where scrolling from `from` to `offset` ends. After a flick or a turn of the wheel it is the next place in
 * that direction, since these rarely reach the middle. When the finger has let go without a flick, it is
 * the nearest place.
 */
export function chooseSnapPlace(offset: number, from: number, snapTo?: number | number[]) {
  const [before, after] = getNeighbours(offset, snapTo)
  if (before === undefined || after === undefined) return offset
  const meant = (after - before) * MEANT
  if (Math.abs(offset - from) <= meant) return offset - before < after - offset ? before : after
  if (offset > from) return offset - before > meant ? after : before
  return after - offset > meant ? before : after
}

/** Limits the scrolling to the pages beside the one where it began. */
export function stayOnPage(offset: number, from: number, pageSize?: number | number[]) {
  if (typeof pageSize !== 'number' || pageSize <= 0) return offset
  const page = from / pageSize
  const [first, last] = [Math.ceil(page - 1) * pageSize, Math.floor(page + 1) * pageSize]
  return Math.min(Math.max(offset, first), last)
}

/** The places before and after the offset; none where scrolling may end anywhere. */
function getNeighbours(offset: number, snapTo: number | number[] = []) {
  if (typeof snapTo === 'number') {
    const place = Math.floor(offset / snapTo) * snapTo
    return snapTo > 0 ? [place, place + snapTo] : []
  }
  const after = snapTo.findIndex(place => place > offset)
  return after > 0 ? [snapTo[after - 1], snapTo[after]] : []
}
