import {AxeBuilder} from '@axe-core/playwright'
import type {Page} from '@playwright/test'
import {openAsGuest, openAsPatient, rest} from './patient'
import {expect, test} from './test'

/*
 * What a screen reader and weak eyes meet. Each line is a way from the home tab: what is pressed, one
 * after the other, as it is called or begins. A new screen adds its line.
 */
const GUEST_WAYS = [
  '',
  'Медкарта',
  'Медкарта > Зарегистрироваться',
  'Медкарта > Забыли пароль?',
  'Специалисты: Все',
]

const PATIENT_WAYS = {
  home: [
    '',
    'СЕМЕЙНАЯ КЛИНИКА',
    'Анна Ковалёва',
    'Уведомления: Все',
    'Акции и предложения: Все',
    'Проверка сердца',
    'Вызвать врача',
    'О клинике',
    'Сообщить об ошибке',
    'Заболел ребенок',
    'Войти на сайте',
  ],
  booking: [
    'Записаться на прием',
    'Записаться на прием > Выберите специализацию',
    'Записаться на прием > Поиск врача',
    'Записаться на прием > Выберите нужную клинику',
    'Терапевт',
    'Записи на прием: Все',
    String.raw`Записи на прием: Все > \d+ [а-я]+ Тихонов`,
    'Направления: Все',
    'Направления: Все > Первичный приём (кардиолог)',
  ],
  card: ['Медкарта', 'Медкарта > Показать QR-код', String.raw`Медкарта > \d+ [а-я]+ Приём`],
  profile: [
    'Профиль',
    'Профиль > Изменить профиль',
    'Профиль > Оплата и счета',
    'Профиль > Назначения',
    'Профиль > Избранные врачи',
    'Профиль > Вопрос-ответ',
    'Профиль > Выйти',
    'Профиль > Настройки',
    'Профиль > Настройки > Сменить пароль',
    'Профиль > Настройки > О приложении',
  ],
}

/** `BRAND=<folder>` shows what weak eyes meet there. It needn't have each button that the trial brand has. */
const isTrialBrand = (process.env.BRAND ?? 'trial') === 'trial'

async function press(page: Page, name: string) {
  const beginsSo = new RegExp(`^\\W*${name.replace(/[()?]/g, '\\$&')}`, 'i')
  const button = page
    .getByRole('button', {name: beginsSo})
    .or(page.getByRole('tab', {name: beginsSo}))
    .or(page.getByRole('link', {name: beginsSo}))
    .first()
  const press = button.click({timeout: 10_000})
  await (isTrialBrand ? press : press.catch(() => {}))
  await rest(page)
}

/** Closes what lies over the tabs, and goes back to the first scene of the open one. */
async function leave(page: Page) {
  const isAway = async () =>
    !(await page.getByRole('tab', {name: 'Главная'}).isVisible()) ||
    (await page.getByRole('dialog').first().isVisible()) ||
    (await page.getByRole('button', {name: 'Назад'}).isVisible())
  while (await isAway()) {
    await page.keyboard.press('Escape')
    await rest(page)
  }
}

async function follow(page: Page, way: string) {
  await leave(page)
  await press(page, 'Главная')
  for (const name of way.split(' > ').filter(Boolean)) await press(page, name)
}

/** A transparent one over the screens would count as something that covers the texts below it. */
const hideEmptyLayers = (page: Page) =>
  page.evaluate(() => {
    for (const layer of document.querySelectorAll<HTMLElement>('div:empty')) {
      const {position, backgroundColor} = getComputedStyle(layer)
      if (position === 'absolute' && backgroundColor === 'rgba(0, 0, 0, 0)') {
        layer.style.visibility = 'hidden'
      }
    }
  })

async function findFaults(page: Page, way: string) {
  await follow(page, way)
  await hideEmptyLayers(page)
  // A phone's headings have no levels.
  const checker = new AxeBuilder({page}).disableRules('page-has-heading-one')
  const {violations} = await checker.analyze()
  return violations.flatMap(({help, nodes}) =>
    nodes.map(({html, any}) => `${way}: ${help}: ${any[0]?.message ?? ''} ${html}`),
  )
}

test.slow()
test('a guest’s screens', async ({page}) => {
  await openAsGuest(page)
  await expect(page.locator('html')).toHaveAttribute('lang', 'ru')
  for (const way of GUEST_WAYS) expect.soft(await findFaults(page, way)).toEqual([])
})

for (const [section, ways] of Object.entries(PATIENT_WAYS)) {
  test(`a patient’s screens: ${section}`, async ({page}) => {
    await openAsPatient(page, '+79000000001')
    for (const way of ways) expect.soft(await findFaults(page, way)).toEqual([])
  })
}

test('whoever opens a scene with the keyboard goes on from there after Back', async ({page}) => {
  await openAsGuest(page)
  const opener = page.getByRole('button', {name: 'Специалисты: Все'})
  await opener.press('Enter')
  await expect(opener).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
})
