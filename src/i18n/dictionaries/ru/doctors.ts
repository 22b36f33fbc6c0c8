/**
 * Holds the Russian texts for specialities, doctor profiles, favourites and reviews. In `Doctor`,
 * some headings are plain strings and others are objects with a `default` entry, so the path is
 * `Doctor.hobbies` but `Doctor.education.default`; turning one form into the other breaks its
 * callers. `ratingCount` is chosen by Russian plural category: 1 and 21 give "оценка", 22 gives
 * "22 оценки", and 12 gives "12 оценок", since 11 to 14 count as `many`. `DoctorReviews.empty` is
 * for a doctor without reviews, while `doctorsList.empty` is for a search without doctors.
 */
export const doctors = {
  Specs: {
    routeName: 'Выберите специализацию',
  },
  SpecsList: {
    emptyText: 'Список специалистов пуст.',
  },
  Favorite: {
    routeName: 'Избранные врачи',
    isFavorite: 'В избранном',
  },
  Doctor: {
    Tabs: {
      about: 'О враче',
      schedule: 'Расписание',
    },
    description: {
      default: 'О враче',
    },
    experience: {
      default: 'Опыт работы',
    },
    education: {
      default: 'Образование',
    },
    category: 'Категория',
    conferences: {
      default: 'Участие в конференциях',
    },
    graduate: {
      default: 'Аспирантура',
    },
    hobbies: 'Хобби',
    position: 'Должность',
    professionalSkillImprovement: 'Курсы повышения квалификации',
    publication: 'Публикации',
    seminarParticipation: 'Участие в семинарах',
    traineeship: {
      default: 'Стажировка',
    },
    degree: 'Ученые степени',
  },
  doctorsList: {
    empty: 'Врачи не найдены',
  },
  DoctorReviews: {
    title: 'Отзывы о враче',
    widgetTitle: 'Отзывы',
    empty: 'У врача ещё нет отзывов.',
    ratingCount: {
      one: '{{count}} оценка',
      few: '{{count}} оценки',
      many: '{{count}} оценок',
      other: '{{count}} оценок',
    },
  },
  DoctorReviewAdd: {
    title: 'Оцените врача',
    success: 'Спасибо за Ваш отзыв!',
  },
  Reviews: {
    title: 'Отзывы',
    filterOptions: {
      anonymous: 'Анонимные',
      notAnonymous: 'Не анонимные',
    },
    sortOptions: {
      newFirst: 'Сначала новые',
      positiveFirst: 'Сначала положительные',
      negativeFirst: 'Сначала отрицательные',
    },
  },
  AddReview: {
    title: 'Оставьте отзыв',
    text: 'Ваше мнение поможет другим пациентам',
  },
  AddReviewSuccess: {
    title: 'Спасибо за Ваш отзыв!',
  },
}
