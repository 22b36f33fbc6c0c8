import type Registry from './devSettingsRegistry'

const family = 'com.kelvarodin.tavikonReact.TrialFamily'
const children = 'com.kelvarodin.tavikonReact.TrialChildren'

/** A start of the app: everything in memory is new, what was stored is still there. */
function start(): typeof Registry {
  jest.resetModules()
  return require('./devSettingsRegistry').default
}

beforeEach(() => localStorage.clear())

test('the first app code counts until another is chosen, and the choice outlives a restart', () => {
  const registry = start()
  expect(registry.getDevSettings().map(({isSelected}) => isSelected)).toEqual([false, false])
  expect(registry.getAppCode()).toBe(family)

  registry.selectDevSettingByCode(children)
  expect(registry.getAppCode()).toBe(children)
  expect(start().getAppCode()).toBe(children)
})

test.each(['{', '7', '[null]', '[{"isSelected":true}]'])(
  'a stored list that can’t be read (%s) counts as no choice',
  stored => {
    localStorage.setItem('mmkv.default\\DEV_SETTINGS_KEY', stored)
    expect(start().getAppCode()).toBe(family)
  },
)

test('a brand is known by its identifier or by the end of the chosen app code', () => {
  const {isBrand} = start()
  expect(isBrand('trialfamily')).toBe(true)
  expect(isBrand(['ferun', 'TrialChildren'])).toBe(false)
  expect(isBrand([])).toBe(false)
})
