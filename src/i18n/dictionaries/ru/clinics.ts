export const clinics = {
  Clinic: {
    aboutClinic: 'About clinic',
    contacts: 'Contacts',
  },
  Clinics: {
    aboutClinicShort: 'About clinic short',
    ageFilter: {
      adult: 'Adult',
      any: 'Any',
      child: 'Child',
    },
  },
  ClinicsMap: {
    emptyMapApps: 'Нет доступных приложений',
    mapApiError: 'К сожалению, на данный момент сервис недоступен, попробуйте позднее',
    routeText: 'Route text',
    specsText: 'Specs text',
  },
  ClinicTabs: {
    contacts: 'Контакты',
    doctors: 'Врачи',
    photos: 'Фото',
    reviews: 'Отзывы',
  },
}
