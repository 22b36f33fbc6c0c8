/**
 * Holds the Russian texts for the clinic page, the clinic list with its age filter, the map and
 * the clinic tabs. The map texts separate two failures: `mapApiError` reports the service as
 * unavailable, while `streetsMissing` says the clinics are still shown without streets. `contacts`
 * exists in both `Clinic` and `ClinicTabs`, so a rewording has to be made in each.
 */
export const clinics = {
  Clinic: {
    contacts: 'Контакты',
    aboutClinic: 'О клинике',
    previousPhoto: 'Предыдущее фото',
    nextPhoto: 'Следующее фото',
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
    streetsMissing: 'Улицы сейчас не видны: показаны только клиники',
  },
  ClinicTabs: {
    contacts: 'Контакты',
    doctors: 'Врачи',
    photos: 'Фото',
    reviews: 'Отзывы',
  },
}
