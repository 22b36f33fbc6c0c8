/** @spare The records of all pages as one list, the same list for as long as the result stays the same. */
export function useFlatInfiniteData<Item>(data: {pages: Item[][]} | undefined) {
  'use memo'
  return data?.pages.flat()
}
