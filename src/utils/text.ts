export interface PersonName {
  firstName?: string | null
  lastName?: string | null
  middleName?: string | null
}

const initial = (name?: string | null) => (name ? `${name[0]}.` : '')

/** "Petrova A. S." */
export function toShortName(
  firstName?: string | null,
  lastName?: string | null,
  middleName?: string | null,
): string {
  if (!firstName && !lastName && !middleName) return ''
  return [lastName ?? '', initial(firstName), initial(middleName)].join(' ')
}

/** "Petrova Anna Sergeevna" */
export const toFullName = (person?: PersonName | null): string =>
  [person?.lastName, person?.firstName, person?.middleName].filter(Boolean).join(' ').trim()

export function convertFullNameToShort(fullName: string): string {
  const [lastName, firstName, middleName] = fullName.split(' ')
  return toShortName(firstName, lastName, middleName)
}

/** @spare "Petrova A.S." */
export function extractShortFIO({lastName, firstName, middleName}: PersonName): string {
  const initials = initial(firstName) + initial(middleName)
  return initials ? `${lastName} ${initials}` : `${lastName}`
}

/** @spare Some clinics keep first and middle name together in the first. */
export function formatDoctorMiddleName({firstName, middleName}: PersonName) {
  if (middleName || !firstName?.includes(' ')) return {firstName, middleName}
  const [first, middle] = firstName.split(' ')
  return {firstName: first, middleName: middle}
}

export const capitalize = (value: unknown): string =>
  typeof value === 'string' ? capitalizeFirstLetter(value.toLowerCase()) : ''

export const capitalizeFirstLetter = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1)

export const lowerCaseFirstLetter = (text: string): string =>
  text.charAt(0).toLowerCase() + text.slice(1)

type Renaming = Record<string, string>

const renameKeys = (record: object, renaming: Renaming, rename: (key: string) => string) =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [renaming[key] || rename(key), value]),
  )

/** @spare */
export const lowerCaseFirstLetterKeysOfObject = <T extends object | null | undefined>(
  record: T,
  renaming: Renaming = {},
) => (record ? renameKeys(record, renaming, lowerCaseFirstLetter) : record)

/** @spare */
export const upperCaseFirstLetterKeysOfObject = (record: object, renaming: Renaming = {}) =>
  renameKeys(record, renaming, capitalizeFirstLetter)

export const findLongestWord = (text: string): string =>
  text.split(/\s+/).reduce((longest, word) => (word.length > longest.length ? word : longest), '')

/** Digits and "+" only. A lone digit is what is left of an emptied phone mask, so it counts as nothing. */
export function formatPhone(text: string): string {
  const phone = text.replace(/[^\d+]/g, '')
  return /^\+?\d$/.test(phone) ? '' : phone
}

/** @spare */
export const getIsPhoneEntered = (text: string): boolean => /^[+\d][\d()\-\s]+$/.test(text)

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "1:02:05" or "1:05" */
export function getDurationString(totalSeconds: number): string {
  const hours = Math.floor(totalSeconds / 3600)
  const minutes = Math.floor((totalSeconds % 3600) / 60)
  const seconds = twoDigits(totalSeconds % 60)
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${seconds}` : `${minutes}:${seconds}`
}
