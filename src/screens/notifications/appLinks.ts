/** An address that ends in one of these leads into the app. No promotion or story has the id 0. */
const extractId = (pattern: RegExp) => (address: string) =>
  Number(pattern.exec(address)?.[1]) || undefined

export const extractPromoId = extractId(/#\/app\/promo\/(\d+)$/)
export const extractStoryId = extractId(/#\/app\/story\/(\d+)$/)
