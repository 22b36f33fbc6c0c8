import type {UserInfo} from '@/api/schema'

export interface Card {
  number: string
  /** of the clinics that keep it */
  brandId?: number
}

/** Each card number once, as the first of the clinics has it that keep the card. */
export function getCards(patient?: UserInfo): Card[] {
  const cards = new Map<string, Card>()
  for (const {ppid, brandId} of patient?.mmkList ?? []) {
    const number = String(ppid ?? '')
    if (number && !cards.has(number)) cards.set(number, {number, brandId})
  }
  return [...cards.values()]
}
