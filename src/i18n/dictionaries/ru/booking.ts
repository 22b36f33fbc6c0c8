/**
 * Holds the Russian texts for booking a visit, from choosing a doctor and a time slot to the
 * result screen. Variants sit side by side and the caller chooses one: `emptySlots.text` suggests
 * another date or a callback, whereas `noVisitKinds` says booking goes through an operator only.
 * In `CustomCheckDialog`, `notification` just informs, `readAndAccept` adds a consent label, and
 * `forbidden` offers only closing. The success texts differ in meaning too: `guestRequest`
 * promises no booking until the operator calls, so it cannot be swapped with `default`. `price`
 * expects `{{value}}`, so 1500 gives "Стоимость: 1500", and any currency sign must come with the
 * value.
 */
export const booking = {
  NewVisitMenu: {
    choices: {
      specs: 'Выберите специализацию врача',
      doctors: 'Поиск врача по ФИО',
      clinics: 'Выберите нужную клинику',
      online: 'Онлайн консультация, не выходя из дома',
      favorite: 'Избранные врачи',
    },
  },
  Doctors: {
    searchInputPlaceholder: 'Поиск врача',
    otherDoctors: 'Другие врачи',
  },
  DoctorsFilter: {
    title: 'Фильтр',
    withTimeSlotsOnly: 'Только со свободным временем',
    favoriteOnly: 'Только избранные',
    search: 'Найти',
    reset: 'Сбросить',
  },
  DoctorSchedule: {
    selectVisitKinds: {
      title: 'Укажите тип приёма',
      selectButton: 'Выбрать',
      price: 'Стоимость: {{value}}',
    },
    emptySlots: {
      text: 'К сожалению, на выбранную дату у врача нет свободных слотов для записи. Выберите другую дату или оставьте нам свои контакты, и мы Вам перезвоним, чтобы предложить другие варианты.',
      noVisitKinds:
        'Запись к врачу возможна только через оператора. Оставьте нам свои контакты, и мы Вам перезвоним',
      button: 'Отправить заявку',
    },
  },
  Schedule: {
    noTime: {
      forDate: 'На выбранную дату нет свободных врачей',
      forSearch: 'По Вашему запросу нет свободных врачей',
      forDoctor: 'У врача пока нет расписания',
    },
  },
  VisitKinds: {
    routeName: 'Виды приема',
  },
  CustomCheckDialog: {
    notification: {
      title: 'Обратите внимание',
      button: 'Понятно',
    },
    readAndAccept: {
      title: 'Обратите внимание',
      confirmText: 'Согласен',
      button: 'Принять и записаться',
    },
    forbidden: {
      title: 'Записаться нельзя',
      button: 'Закрыть',
    },
    ageMismatch:
      'Ваш профиль не подходит по возрастной категории.\n\nСменить профиль Вы можете на главном экране, нажав на аватар возле фамилии сверху экрана.',
  },
  ConfirmVisit: {
    reason: 'Причина обращения',
    representative: 'Я представитель',
    aboutService: 'Об услуге',
    makeAppointment: 'Записаться на прием',
    makeAppointmentRequestToEmail: 'Отправить заявку',
    backFromError: 'Вернуться к выбору времени',
    PatientDoesNotFitAgeGroup: 'Этот врач не принимает пациентов такого возраста',
  },
  VisitSuccess: {
    result: {
      default: 'Вы успешно записаны на прием!',
      withPayment: 'Консультация успешно оплачена! Вы записаны на приём.',
      guestRequest: 'Заявка отправлена. Для подтверждения записи дождитесь звонка оператора.',
      continueAppointment: 'Продолжить запись',
      addCalendarEvent: 'Добавить в календарь',
      calendarAlertTitle: 'Календарь',
      addCalendarEventSuccess: 'Событие успешно добавлено в Ваш календарь.',
      calendarNoCalendarError:
        'Не найден подходящий календарь для добавления события. Календарь должен быть видимый и открытый для редактирования.',
      calendarPermissionDenied:
        'Отсутствует разрешение на доступ к календарю. Добавьте разрешение на доступ к календарю в настройках.',
    },
  },
}
