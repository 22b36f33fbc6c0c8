export const clinics = {
  Clinic: {
    contacts: 'Контакты',
    aboutClinic: 'О клинике',
  },
  Clinics: {
    aboutClinicShort: 'о клинике',
    ageFilter: {
      any: 'Все',
      adult: 'Взрослые',
      child: 'Дети',
    },
  },
  ClinicsMap: {
    routeText: 'Построить маршрут',
    specsText: 'Найти специалиста',
    emptyMapApps: 'Нет доступных приложений',
    mapApiError: 'К сожалению, на данный момент сервис недоступен, попробуйте позднее',
  },
  ClinicTabs: {
    contacts: 'Контакты',
    doctors: 'Врачи',
    photos: 'Фото',
    reviews: 'Отзывы',
  },
}
