/*
 * Supplies the English texts for specializations, the lists of doctors, a doctor's profile and the
 * reviews patients leave.
 */
import type {doctors as ru} from '../ru/doctors'

/**
 * Several profile headings, such as description and education, are objects with a `default` text,
 * which leaves room for variants named by an app, a brand or a kind of clinic; others, such as
 * hobbies and degree, are plain strings. Turning one into the other changes the type for all
 * languages. ratingCount keeps {{count}} even in `one`: in English that form covers just 1, but
 * Russian also uses it for 21, and the placeholders have to match across the dictionaries.
 */
export const doctors: typeof ru = {
  Specs: {
    routeName: 'Select specialization',
  },
  SpecsList: {
    emptyText: 'The list of specialists is empty.',
  },
  Favorite: {
    routeName: 'Favourite doctors',
    isFavorite: 'Favourite',
  },
  Doctor: {
    Tabs: {
      about: 'About',
      schedule: 'Schedule',
    },
    description: {
      default: 'About the doctor',
    },
    experience: {
      default: 'Work experience',
    },
    education: {
      default: 'Education',
    },
    category: 'List of categories',
    conferences: {
      default: 'Participation in conferences',
    },
    graduate: {
      default: 'Postgraduate studies',
    },
    hobbies: 'Hobby',
    position: 'Job list',
    professionalSkillImprovement: 'Refresher courses',
    publication: 'Publications',
    seminarParticipation: 'Participation in seminars',
    traineeship: {
      default: 'Residency',
    },
    degree: 'Academic degrees',
  },
  doctorsList: {
    empty: 'No doctors found',
  },
  DoctorReviews: {
    title: 'Reviews of the doctor',
    widgetTitle: 'Reviews',
    empty: 'The doctor has no reviews yet.',
    ratingCount: {
      one: '{{count}} rating',
      few: '{{count}} ratings',
      many: '{{count}} ratings',
      other: '{{count}} ratings',
    },
  },
  DoctorReviewAdd: {
    title: 'Rate the doctor',
    success: 'Thank you for your review!',
  },
  Reviews: {
    title: 'Reviews',
    filterOptions: {
      anonymous: 'Anonymous',
      notAnonymous: 'Not anonymous',
    },
    sortOptions: {
      newFirst: 'Newest first',
      positiveFirst: 'Positive first',
      negativeFirst: 'Negative first',
    },
  },
  AddReview: {
    title: 'Leave a review',
    text: 'Your opinion will help other patients',
  },
  AddReviewSuccess: {
    title: 'Thank you for your review!',
  },
}
