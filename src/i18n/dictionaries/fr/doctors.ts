import type {doctors as ru} from '../ru/doctors'

export const doctors: typeof ru = {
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
      default: 'Participation in conferences',
    },
    degree: 'Degree',
    description: {
      default: 'About the doctor',
    },
    education: {
      default: 'Education',
    },
    experience: {
      default: 'Work experience',
    },
    graduate: {
      default: 'Postgraduate studies',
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
      default: 'Residency',
    },
  },
  DoctorReviews: {
    empty: 'The doctor has no reviews yet.',
    ratingCount: {
      few: '{{count}} ratings',
      many: '{{count}} ratings',
      one: '{{count}} rating',
      other: '{{count}} ratings',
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
