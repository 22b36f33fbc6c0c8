/**
 * Russian texts for the review request, the update banner, the clinic choice and the first-run
 * introduction. Nested names joined by dots form the key, and a placeholder such as {{clinic}} is
 * filled from the options given with that key. The greeting is a group of variants: a suffix that
 * matches one of its names selects that text, and otherwise "default" answers, so with clinic
 * "Sun" it begins "Sun." and continues on a new line. The name with dots in it is a single name,
 * not a path. Many introduction texts are pieces of one sentence that runs over neighbouring
 * entries, so reword them together.
 */
export const start = {
  storeReviewRequestor: {
    askLater: 'Спросить позже',
    neverAsk: 'Больше не спрашивать',
    title: 'Вам нравится наше приложение?',
  },
  UpdateAppBanner: {
    button: 'Обновить',
    openAppStoreError:
      'Не удалось открыть магазин приложений. Проверьте подключение к интернету и попробуйте снова.',
    text: 'Пожалуйста, обновите приложение до последней версии, чтобы продолжить пользоваться сервисом',
    title: 'Обновите приложение',
  },
  AppCodesPicker: {
    dialog: {
      greeting: {
        default: '{{clinic}}.\nДобро пожаловать!',
        trialchildren: '{{clinic}}.\nРады маленьким пациентам!',
        'ru.kelvarodin.vistule.demo': '{{clinic}}.\nДобро пожаловать в пробную клинику!',
      },
      process: 'Меняем профиль клиники',
    },
    title: 'Выберите вашу клинику',
  },
  OnBoarding: {
    welcome: 'Добро пожаловать!',
    healthCareBecameEasier: 'Заботиться о здоровье стало проще. Узнайте, как это сделать.',
    makeAppointmentWithDoctor: 'Записывайтесь к врачу',
    withoutQueues: 'без очередей',
    justSelectNecessary: 'Просто выберите нужного',
    specialistAndMakeAppointment: 'специалиста и запишитесь на прием',
    throughTheApplication: 'через приложение',
    getConsultations: 'Получайте консультации',
    fromSpecialistsInstantly: 'специалистов мгновенно',
    askAnyQuestions: 'Задавайте любые',
    ofInterestToQualified: 'интересующие Вас вопросы врачам',
    doctorsAtConvenientTime: 'в удобное время суток',
    keepAllHealthData: 'Храните все данные о здоровье',
    ofYourFamilyInOneApp: 'Вашей семьи в одном приложении,',
    noPapers: 'никаких бумаг',
    getReminders: 'Получайте напоминания',
    aboutUpcomingEvents: 'о предстоящих событиях',
    turnOnNotificationsAndWe: 'Включите уведомления, и мы',
    willNotifyYouAboutUpcomingEvents: 'сообщим Вам о предстоящих событиях',
    inYourCalendar: 'в Вашем календаре',
  },
}
