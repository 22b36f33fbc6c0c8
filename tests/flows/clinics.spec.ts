import type {Page} from '@playwright/test'
import {openAsGuest} from './patient'
import {expect, test} from './test'

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name}).filter({visible: true}).first().click()

async function openClinics(page: Page) {
  await openAsGuest(page)
  await press(page, 'Записаться на прием')
  await press(page, 'Выберите нужную клинику')
}

test('a clinic’s doctors can be filtered, and all of them show from the first again', async ({
  page,
}) => {
  await openClinics(page)
  await press(page, /Семейная клиника на Лесной/)
  await page.getByRole('tab', {name: 'Врачи'}).click()
  const search = page.getByPlaceholder('Поиск врача')
  const first = page.getByRole('button', {name: /Соколова Мария Ивановна/})
  await expect(first).toBeInViewport()

  await press(page, 'Фильтр')
  await press(page, 'Специализация врача')
  await press(page, 'Дерматолог')
  await press(page, 'Найти')
  await expect(first).toHaveCount(0)
  await press(page, 'Сбросить: Дерматолог')
  await expect(first).toBeInViewport()
  await expect(search).toBeInViewport()

  await press(page, 'Кабинет УЗИ')
  await expect(page.getByRole('heading', {name: 'Ультразвуковая диагностика'})).toBeVisible()
})

test('the map leads to a clinic’s specialities, and a map that can’t be had leads back', async ({
  page,
}) => {
  await openClinics(page)
  // The map's code.
  await page.route('**/*.js', route => route.abort())
  await press(page, 'На карте')
  await expect(page.getByText(/сервис недоступен/)).toBeVisible()
  await press(page, 'Назад')
  await page.unroute('**/*.js')

  await press(page, 'На карте')
  await press(page, 'Семейная клиника в Химках')
  await expect(page.getByText('Химки, Юбилейный проспект, 41').last()).toBeInViewport()
  await press(page, 'Найти специалиста')
  await press(page, /^Кардиолог/)
  await expect(page.getByText('Семейная клиника в Химках').last()).toBeVisible()
  await expect(page.getByText('Семейная клиника на Лесной').filter({visible: true})).toHaveCount(0)
})
