/*
 * Checks how texts are found and filled in: plural forms, variants by suffix, missing texts, the
 * stored language and the format of amounts. Most cases build their own translator for a language
 * and suffixes, so they don't depend on what is stored.
 */
import {storage} from '@/storage/storage'
import {createTranslateWithFallback, toCurrency, translate} from './translate'

// The last digit alone doesn't decide in Russian: 21 takes the form of 1, but 11 takes that of 5.
// In French 0 and 1.5 are still singular.
test.each([
  ['ru', [1, 21, 31, 101], 'запись'],
  ['ru', [2, 4, 22, 104], 'записи'],
  ['ru', [0, 5, 11, 12, 14, 20, 111, 112, 1.5], 'записей'],
  ['en', [1], 'record'],
  ['en', [0, 2, 21], 'records'],
  ['fr', [0, 1, 1.5], 'élément'],
  ['fr', [2, 21], 'éléments'],
] as const)('%s counts %j as "%s"', (language, counts, noun) => {
  const t = createTranslateWithFallback(language, [])
  expect(counts.map(count => t('recordsSize', {count}))).toEqual(
    counts.map(count => `${count} ${noun}`),
  )
})

test.each([
  [['trialchildren', 'ru.kelvarodin.vistule.demo'], 'Little patients'],
  [['trialfamily', 'ru.kelvarodin.vistule.demo'], 'trial clinic'],
  // The product's identifier is the beginning of the trial brand's.
  [['brelvant', 'ru.brelvant.vistule'], 'Sun.\nWelcome!'],
])('greets as %j with "%s"', (suffixes, greeting) => {
  // The order of the suffixes matters. "trialfamily" has no greeting of its own, so the second
  // suffix answers.
  const t = createTranslateWithFallback('en', suffixes)
  expect(t('AppCodesPicker.dialog.greeting', {clinic: 'Sun'})).toContain(greeting)
})

test('words a pet clinic its own way, where it has words of its own', () => {
  const t = createTranslateWithFallback('ru', ['pet'])
  expect([t('form.firstName'), t('form.phone')]).toEqual(['Кличка', 'Телефон'])
})

test('names a missing text, unless it is given one to stand in', () => {
  const t = createTranslateWithFallback('en', [])
  // String() keeps the key a plain string, which the types accept as one known only at run time.
  const key = `NotificationSettings.recordTypes.${String('Survey')}`
  expect(t(key)).toMatch(/\[missing .+ translation\]/)
  expect(t(key, {defaultValue: 'Survey'})).toBe('Survey')
})

test('speaks the stored language outside screens, and the brand’s until one is stored', () => {
  expect(translate('errors.error')).toBe('Ошибка')
  // The language is read from storage at each call, so this takes effect at once. The expectation
  // above needs storage to be still empty.
  storage.set('app_language_code', 'fr')
  expect(translate('errors.error')).toBe('Erreur')
})

test.each([
  [1500, undefined, '1 500.00'],
  [1234567.891, undefined, '1 234 567.89'],
  [1500, {precision: 0}, '1 500'],
])('shows the amount %s as it is read', (amount, options, text) => {
  expect(toCurrency(amount, options)).toBe(text)
})
