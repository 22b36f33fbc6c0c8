/**
 * The groups in the order in which they first come; an item joins its group wherever it stands. What
 * has no key stands in none.
 */
export function groupBy<Item, Key>(items: Item[], getKey: (item: Item) => Key | undefined) {
  const groups = new Map<Key, Item[]>()
  for (const item of items) {
    const key = getKey(item)
    if (key === undefined) continue
    const group = groups.get(key) ?? []
    group.push(item)
    groups.set(key, group)
  }
  return [...groups]
}
