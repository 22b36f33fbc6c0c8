/**
 * Takes the README's picture of the app, in English: `npm start`, and in another terminal
 * `npx tsx scripts/make-screenshots.ts`.
 */
import {type BrowserContext, chromium, type Page} from '@playwright/test'
import {LOGINS, PASSWORD} from '../server/logins'
import {findBrowser} from './browser'

const clinic = `http://localhost:${process.env.PORT ?? 4080}`

/** The made-up clinic speaks Russian. */
const ENGLISH = [
  [
    'Проверьте камеру и микрофон за пять минут до начала.',
    'Check your camera and microphone five minutes before the start.',
  ],
  [
    'За шесть часов до исследования ничего не ешьте.',
    'Eat nothing for six hours before the examination.',
  ],
  [
    'Тихонов Илья Павлович начал онлайн-консультацию. Откройте чат, чтобы присоединиться.',
    'Ilya Tikhonov has begun the online consultation. Open the chat to join.',
  ],
  ['Запись консультации сохранена.', 'The recording has been saved.'],
  [
    'Справка готова, она в вашей медицинской карте.',
    'Your certificate is ready: it is in your medical card.',
  ],
  ['Я на связи. Подключайтесь, когда будете готовы.', 'I am online. Join me when you are ready.'],
  ['Это нормально. Гуляйте каждый день.', 'That is normal. Take a walk every day.'],
  [
    'Здравствуйте! Третий день болит горло, температура 37,4.',
    'Hello! My throat has been sore for three days, and I have 37.4.',
  ],
  ['Добрый день! Кашель или насморк есть?', 'Good afternoon! Any cough or runny nose?'],
  ['Небольшой насморк, кашля нет.', 'A slightly runny nose, no cough.'],
  [
    'Хорошо. Больше пейте и полощите горло. На приёме посмотрим вместе.',
    'Good. Drink a lot and gargle. We will have a look together at your visit.',
  ],
  ['Консультация началась', 'The consultation has begun'],
  ['Первый приём, диагностика и план лечения', 'First visit, diagnosis and treatment'],
  ['Здоровье детей от рождения до 18 лет', 'Children from birth to 18 years'],
  ['Сердце, сосуды и давление', 'Heart, vessels and blood pressure'],
  ['Ультразвуковая диагностика', 'Ultrasound'],
  ['Первичный приём (терапевт)', 'First visit (general practitioner)'],
  ['Первичный приём (кардиолог)', 'First visit (cardiologist)'],
  ['Врач ждёт вас на связи', 'Your doctor is waiting'],
  ['Вы записаны на приём', 'Your visit is booked'],
  ['Соколова Мария Ивановна', 'Maria Sokolova'],
  ['Тихонов Илья Павлович', 'Ilya Tikhonov'],
  ['Илья Павлович', 'Ilya'],
  ['Тихонов', 'Tikhonov'],
  ['Осипов Пётр Андреевич', 'Pyotr Osipov'],
  ['Гусев Антон Романович', 'Anton Gusev'],
  ['Виноградова Ю. Д.', 'Y. Vinogradova'],
  ['Захарова Е. П.', 'E. Zakharova'],
  ['Анна Ковалёва', 'Anna Kovaleva'],
  ['СЕМЕЙНАЯ КЛИНИКА', 'FAMILY CLINIC'],
  ['Семейная клиника на Лесной', 'Family Clinic, Lesnaya'],
  ['Семейная клиника на Ленинском', 'Family Clinic, Leninsky'],
  ['Москва, ул. Лесная, 18, стр. 2', 'Moscow, 18 Lesnaya Street'],
  ['Москва, Ленинский проспект, 64, корп. 1', 'Moscow, 64 Leninsky Avenue'],
  ['Кабинет УЗИ', 'Ultrasound room'],
  ['Общий анализ крови', 'Complete blood count'],
  ['Рентгенография', 'X-ray'],
  ['Исследования', 'Examinations'],
  ['Анализы', 'Tests'],
  ['Приёмы', 'Visits'],
  ['Приём: Гинеколог', 'Visit: gynaecologist'],
  ['Приём: Терапевт', 'Visit: general practitioner'],
  ['Кардиолог', 'Cardiologist'],
  ['Терапевт', 'General practitioner'],
  ['Педиатр', 'Paediatrician'],
]

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last().click()

async function signIn(page: Page) {
  await page.goto(clinic)
  await press(page, 'СЕМЕЙНАЯ КЛИНИКА')
  await press(page, 'Close')
  await page.getByRole('tab', {name: 'Med Card'}).click()
  await page.getByLabel('Email or phone').fill(LOGINS.anna.login)
  await page.getByLabel('Password', {exact: true}).fill(PASSWORD)
  await press(page, /^Sign in$/i)
  for (const digit of '12341234') await page.getByRole('button', {name: digit, exact: true}).click()
  await page.getByRole('tab', {name: 'Home'}).waitFor()
}

/** In the page's own texts, so that they take the space they need. */
async function speakEnglish(page: Page) {
  await page.evaluate(words => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (texts.nextNode()) {
      const node = texts.currentNode as Text
      for (const [russian = '', english = ''] of words) {
        node.data = node.data.replaceAll(russian, english)
      }
    }
  }, ENGLISH)
}

async function take(page: Page) {
  await page.waitForTimeout(4000)
  await speakEnglish(page)
  return (await page.screenshot()).toString('base64')
}

/** Side by side, as small as a README shows them. */
async function arrange(context: BrowserContext, pictures: string[]) {
  const page = await context.newPage()
  await page.setViewportSize({width: 980, height: 530})
  await page.setContent(
    `<body style="margin:4px;display:flex;gap:12px">${pictures
      .map(
        data =>
          `<img src="data:image/png;base64,${data}" style="width:234px;border-radius:14px;outline:1px solid #0002">`,
      )
      .join('')}</body>`,
  )
  await page.screenshot({path: 'docs/app.jpg', quality: 85})
}

async function makeScreenshots() {
  const browser = await chromium.launch({executablePath: findBrowser()})
  const context = await browser.newContext({
    viewport: {width: 390, height: 844},
    deviceScaleFactor: 2,
    locale: 'en-GB',
    timezoneId: 'Europe/Moscow',
  })
  const page = await context.newPage()
  await signIn(page)

  await page.getByRole('tab', {name: 'Home'}).click()
  const home = await take(page)
  await press(page, /^General practitioner/)
  const freeTimes = await take(page)
  await page.goBack()
  await page.getByRole('tab', {name: 'Med Card'}).click()
  const card = await take(page)
  await page.getByRole('tab', {name: 'Home'}).click()
  await press(page, 'Open chat')
  const chat = await take(page)

  await arrange(context, [home, freeTimes, card, chat])
  await browser.close()
}

void makeScreenshots()
