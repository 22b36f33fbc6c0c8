/*
 * Keeps the translations in step with the Russian dictionary, where the compiler can compare keys
 * but can't look inside the texts.
 */
import {dictionaries} from '.'

/**
 * Swaps each text for its sorted placeholders, so word order may differ between languages. A text
 * without any becomes undefined but keeps its key, which toStrictEqual, unlike toEqual, tells from
 * a missing one.
 */
const listPlaceholders = (tree: object): object =>
  Object.fromEntries(
    Object.entries(tree).map(([name, branch]) => [
      name,
      typeof branch === 'string' ? branch.match(/{{\w+}}/g)?.sort() : listPlaceholders(branch),
    ]),
  )

test.each(['en', 'fr'] as const)('%s has the keys and placeholders of the Russian texts', code => {
  expect(listPlaceholders(dictionaries[code])).toStrictEqual(listPlaceholders(dictionaries.ru))
})
