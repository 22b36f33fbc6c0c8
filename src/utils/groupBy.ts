/** Each key with its items, in the order in which the keys first come. Items without a key are left out. */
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
