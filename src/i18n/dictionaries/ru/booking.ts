export const booking = {
  NewVisitMenu: {
    choices: {
      clinics: 'Clinics',
      doctors: 'Doctors',
      favorite: 'Favorite',
      online: 'Online',
      specs: 'Specs',
    },
  },
  Doctors: {
    otherDoctors: 'Other doctors',
    searchInputPlaceholder: 'Search input placeholder',
  },
  DoctorsFilter: {
    favoriteOnly: 'Favorite only',
    reset: 'Reset',
    search: 'Search',
    withTimeSlotsOnly: 'With time slots only',
  },
  DoctorSchedule: {
    emptySlots: {
      button: 'Button',
      noVisitKinds:
        'Запись к врачу возможна только через оператора. Оставьте нам свои контакты, и мы Вам перезвоним',
      text: 'К сожалению, на выбранную дату у врача нет свободных слотов для записи. Выберите другую дату или оставьте нам свои контакты, и мы Вам перезвоним, чтобы предложить другие варианты.',
    },
    selectVisitKinds: {
      price: 'Стоимость: {{value}}',
      selectButton: 'Select button',
      title: 'Title',
    },
  },
  Schedule: {
    noTime: {
      forDate: 'For date',
      forSearch: 'For search',
    },
  },
  VisitKinds: {
    routeName: 'Route name',
  },
  CustomCheckDialog: {
    ageMismatch:
      'Ваш профиль не подходит по возрастной категории.\n\nСменить профиль Вы можете на главном экране, нажав на аватар возле фамилии сверху экрана.',
    forbidden: {
      button: 'Button',
      title: 'Title',
    },
    notification: {
      button: 'Button',
      title: 'Title',
    },
    readAndAccept: {
      button: 'Button',
      confirmText: 'Confirm text',
      title: 'Title',
    },
  },
  ConfirmVisit: {
    aboutService: 'About service',
    backFromError: 'Back from error',
    makeAppointment: 'Make appointment',
    makeAppointmentRequestToEmail: 'Make appointment request to email',
    reason: 'Reason',
    representative: 'Representative',
    PatientDoesNotFitAgeGroup: 'Patient does not fit age group',
  },
  VisitSuccess: {
    result: {
      addCalendarEvent: 'Add calendar event',
      addCalendarEventSuccess: 'Событие успешно добавлено в Ваш календарь.',
      calendarAlertTitle: 'Calendar alert title',
      calendarNoCalendarError:
        'Не найден подходящий календарь для добавления события. Календарь должен быть видимый и открытый для редактирования.',
      calendarPermissionDenied:
        'Отсутствует разрешение на доступ к календарю. Добавьте разрешение на доступ к календарю в настройках.',
      continueAppointment: 'Continue appointment',
      default: 'Вы успешно записаны на прием!',
      guestRequest: 'Заявка отправлена. Для подтверждения записи дождитесь звонка оператора.',
      withPayment: 'Консультация успешно оплачена! Вы записаны на приём.',
    },
  },
}
