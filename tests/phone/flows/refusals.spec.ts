import {LOGINS} from '../../../server/logins'
import type {Phone} from '../phone'
import {expect, test} from '../test'

interface Action {
  name: string
  /** the patient, Anna unless told otherwise */
  login?: string
  /** the call that the clinic refuses */
  path: string
  method?: string
  open: (phone: Phone) => Promise<unknown>
  act: (phone: Phone) => Promise<unknown>
  isToldAsDone: (seen: string) => boolean
}

const says = (text: string) => (seen: string) => seen.includes(text)

async function choosePhoto(phone: Phone) {
  await phone.goTo('EditProfileStack', {screen: 'EditProfile', params: {}})
  await phone.tap('Фото профиля')
  await phone.tap('Выбрать из галереи')
  await phone.tap('Выбрать')
}

async function choosePhotoAndName(phone: Phone) {
  await choosePhoto(phone)
  await phone.fill('Имя', 'Георгий')
}

const actions: Action[] = [
  {
    name: 'an arrival',
    path: '/visit/sendICameNotification',
    open: phone => phone.see('Я пришел'),
    act: phone => phone.hold('Я пришел', 3500),
    isToldAsDone: says('Информация о Вашем прибытии передана врачу'),
  },
  {
    name: 'a review of a doctor',
    path: '/clinic/doctorReview',
    async open(phone) {
      await phone.goTo('DoctorReviewAdd', {doctorId: 1, clinicId: 1})
      await phone.tap('Оценка 4 из 5')
    },
    act: phone => phone.tap('Оставить отзыв'),
    isToldAsDone: says('Спасибо за Ваш отзыв!'),
  },
  {
    name: 'the mark on all notifications',
    path: '/notification/readAll',
    open: phone => phone.goTo('Notifications'),
    async act(phone) {
      await phone.tap('Отметить все уведомления прочитанными?')
      await phone.tap('Подтвердить')
    },
    isToldAsDone: says('Все уведомления отмечены прочитанными'),
  },
  {
    name: 'the end of another device’s access',
    path: '/auth/session',
    open: phone => phone.goTo('SignedInDevices'),
    act: phone => phone.tap('Отвязать'),
    // There are two of them.
    isToldAsDone: seen => !/Отвязать.*Отвязать/.test(seen),
  },
  {
    name: 'a new photo',
    path: '/user/photo',
    open: choosePhoto,
    act: phone => phone.tap('Сохранить'),
    isToldAsDone: says('Данные сохранены'),
  },
  {
    name: 'a new name beside a new photo',
    login: LOGINS.egor.login,
    path: '/user/info',
    method: 'PATCH',
    open: choosePhotoAndName,
    act: phone => phone.tap('Сохранить'),
    isToldAsDone: says('Данные сохранены'),
  },
  {
    name: 'a new photo beside a new name',
    login: LOGINS.egor.login,
    path: '/user/photo',
    open: choosePhotoAndName,
    act: phone => phone.tap('Сохранить'),
    isToldAsDone: says('Данные сохранены'),
  },
  {
    name: 'the end of the account',
    path: '/auth/userAccount',
    open: phone => phone.goTo('Settings'),
    async act(phone) {
      await phone.tap('Удалить профиль')
      await phone.tap('Удалить')
    },
    isToldAsDone: says('СЕМЕЙНАЯ КЛИНИКА'),
  },
]

for (const {name, login, path, method, open, act, isToldAsDone} of actions) {
  test(`${name} is told as done once the clinic has taken it, and not before`, async ({
    phone,
    desk,
  }) => {
    await phone.signIn(login)
    await open(phone)
    await desk('desk/rules', {path, method, status: 400})
    await act(phone)
    // Looks all the time, for a word of success goes by itself, and an alert may lie over it.
    for (let look = 0; look < 20; look++) {
      if (phone.seen().endsWith('OK')) await phone.tap('OK')
      expect(isToldAsDone(phone.seen())).toBe(false)
      await phone.pass(100)
    }

    await desk('desk/rules', undefined, 'DELETE')
    await act(phone)
    await phone.until(() => isToldAsDone(phone.seen()), phone.seen)
  })
}
