export const doctors = {
  Specs: {
    routeName: 'Route name',
  },
  SpecsList: {
    emptyText: 'Empty text',
  },
  Favorite: {
    routeName: 'Route name',
  },
  Doctor: {
    category: 'Category',
    conferences: {
      default: 'Участие в конференциях',
    },
    degree: 'Degree',
    description: {
      default: 'О враче',
    },
    education: {
      default: 'Образование',
    },
    experience: {
      default: 'Опыт работы',
    },
    graduate: {
      default: 'Аспирантура',
    },
    hobbies: 'Hobbies',
    position: 'Position',
    professionalSkillImprovement: 'Professional skill improvement',
    publication: 'Publication',
    seminarParticipation: 'Seminar participation',
    Tabs: {
      about: 'About',
      schedule: 'Schedule',
    },
    traineeship: {
      default: 'Стажировка',
    },
  },
  DoctorReviews: {
    empty: 'У врача ещё нет отзывов.',
    ratingCount: {
      few: '{{count}} оценки',
      many: '{{count}} оценок',
      one: '{{count}} оценка',
      other: '{{count}} оценок',
    },
    title: 'Title',
    widgetTitle: 'Widget title',
  },
  DoctorReviewAdd: {
    success: 'Success',
    title: 'Title',
  },
  Reviews: {
    filterOptions: {
      anonymous: 'Anonymous',
      notAnonymous: 'Not anonymous',
    },
    sortOptions: {
      negativeFirst: 'Negative first',
      newFirst: 'New first',
      positiveFirst: 'Positive first',
    },
    title: 'Title',
  },
  AddReview: {
    text: 'Text',
    title: 'Title',
  },
  AddReviewSuccess: {
    title: 'Title',
  },
  doctorsList: {
    empty: 'Empty',
  },
}
