import {type HeldPhone, writeTypedPhone} from './typedPhone'

/** One key after the other; "<" deletes. */
function type(keys: string) {
  let text = ''
  let held: HeldPhone | undefined
  for (const key of keys) {
    const typed = key === '<' ? text.slice(0, -1) : text + key
    ;({text, held} = writeTypedPhone(typed, held))
  }
  return text
}

test.each([
  ['89161234567', '+7 (916) 123-45-67'],
  ['+7 (9161234567', '+7 (916) 123-45-67'],
  ['89161234567890', '+7 (916) 123-45-67'],
  ['89161234567<<89', '+7 (916) 123-45-89'],
  ['+375291234567', '+375 29 123 45 67'],
  ['+4915123456789', '+49 1512 3456789'],
  ['+33612345670', '+33 6 12 34 56 70'],
  ['998901234567', '998901234567'],
  ['anna@clinic.ru', 'anna@clinic.ru'],
  ['89161234567@mail.ru', '89161234567@mail.ru'],
  [`89161234567${'<'.repeat(20)}+12125551234`, '+1 212 555 1234'],
])('the keys %s leave %s in the field', (keys, text) => {
  expect(type(keys)).toBe(text)
})
