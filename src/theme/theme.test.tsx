/*
 * Pins the dark theme from colour arithmetic up to the mounted provider. The first tests call
 * plain functions on colour strings: lightness inversion, overrides and opacity. The scheme tests
 * mount hooks inside `ThemeProvider` and share one stored key, `app_theme_mode`, so a choice saved
 * by one test must be removed before the next.
 */
import {act, renderHook} from '@testing-library/react'
import {storage} from '@/storage/storage'
import {withOpacity} from './colorMath'
import {
  colorsDarkTheme,
  extractDarkOverrides,
  generateDarkColors,
  invertColorLightness,
} from './palettes'
import {createStylesHook} from './stylesHooks'
import {ThemeProvider, useTheme} from './ThemeProvider'

// White stops at #1a1a1a, while black goes all the way to #ffffff. An alpha such as 0.6 is kept.
test.each([
  ['#ffffff', '#1a1a1a'],
  ['#000', '#ffffff'],
  ['#808080', '#7f7f7f'],
  ['#ededed', '#232323'],
  ['#c2c4cb', '#34363d'],
  ['#fa847e', '#ac0f07'],
  ['rgba(255,255,255,0.6)', 'rgba(0,0,0,0.6)'],
  ['transparent', 'transparent'],
])('%s becomes %s in the dark', (light, dark) => {
  expect(invertColorLightness(light)).toBe(dark)
})

test('a dark colour that the table names itself wins over the generated one', () => {
  const table = {red: '#ffffff', red_darkTheme: '#123456', blue: '#ffffff', blue_darkTheme: ''}
  const light = {red: table.red, blue: table.blue}
  expect(generateDarkColors(light, extractDarkOverrides(table))).toEqual({
    red: '#123456',
    blue: '#1a1a1a',
  })
})

// The percentage becomes a two-digit hex alpha: 20 per cent of 255 is 51, written 33, and 1 per
// cent is 2.55, rounded to 03.
test.each([
  ['#000', 20, '#00000033'],
  ['#FF0000', 60, '#FF000099'],
  ['#ffffff', 1, '#ffffff03'],
])('%s at %d per cent is %s', (color, percentage, expected) => {
  expect(withOpacity(color, percentage)).toBe(expected)
})

describe('the colour scheme', () => {
  const renderTheme = <Value,>(useValue: () => Value) =>
    renderHook(useValue, {wrapper: ThemeProvider}).result

  beforeEach(() => storage.remove('app_theme_mode'))

  test('follows the choice, which is kept', () => {
    const theme = renderTheme(useTheme)
    expect(theme.current).toMatchObject({theme: 'system', colorScheme: 'light'})

    act(() => theme.current.setTheme('dark'))

    expect(theme.current).toMatchObject({theme: 'dark', isDark: true, colors: colorsDarkTheme})
    // Mounts a second provider, so the choice has to outlive the state of the first.
    expect(renderTheme(useTheme).current.theme).toBe('dark')
  })

  test('is the phone’s when the stored choice is none of the three', () => {
    // The capital letter matters: "Dark" is not the mode "dark".
    storage.set('app_theme_mode', 'Dark')
    expect(renderTheme(useTheme).current.theme).toBe('system')
  })

  test('decides when a style sheet is made anew', () => {
    const useStyles = createStylesHook(colors => ({box: {backgroundColor: colors.white}}))
    const result = renderTheme(() => ({styles: useStyles(), ...useTheme()}))
    const lightStyles = result.current.styles

    // From "system", which is light here, to "light" the choice changes but the scheme doesn't, so
    // the very same style object must come back.
    act(() => result.current.setTheme('light'))
    expect(result.current.styles).toBe(lightStyles)

    act(() => result.current.setTheme('dark'))
    expect(result.current.styles.box.backgroundColor).toBe(colorsDarkTheme.white)
  })
})
