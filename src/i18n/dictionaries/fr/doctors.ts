/*
 * Contains the French texts for finding a doctor, reading the profile and leaving or browsing
 * reviews. Headings for the profile sections sit beside messages for empty lists, so an absent
 * result has its own sentence. The shape comes from the Russian dictionary, including levels that
 * hold a single entry in French.
 */
import type {doctors as ru} from '../ru/doctors'

/**
 * Some profile headings are objects with a default key, such as education, while others, such as
 * hobbies, are plain strings; flattening or wrapping one here alone breaks the type and the path
 * used to read it. In ratingCount the few, many and other forms are the same French plural, so 1
 * gives "1 note" and 4 gives "4 notes". {{count}} has to stay in all four forms.
 */
export const doctors: typeof ru = {
  Specs: {
    routeName: 'Choisissez une spécialité',
  },
  SpecsList: {
    emptyText: 'La liste des spécialistes est vide.',
  },
  Favorite: {
    routeName: 'Médecins favoris',
    isFavorite: 'Favori',
  },
  Doctor: {
    Tabs: {
      about: 'À propos',
      schedule: 'Horaires',
    },
    description: {
      default: 'À propos du médecin',
    },
    experience: {
      default: 'Expérience professionnelle',
    },
    education: {
      default: 'Formation',
    },
    category: 'Qualification',
    conferences: {
      default: 'Participation à des conférences',
    },
    graduate: {
      default: 'Études de troisième cycle',
    },
    hobbies: 'Loisirs',
    position: 'Postes occupés',
    professionalSkillImprovement: 'Formation continue',
    publication: 'Publications',
    seminarParticipation: 'Participation à des séminaires',
    traineeship: {
      default: 'Internat',
    },
    degree: 'Diplômes universitaires',
  },
  doctorsList: {
    empty: 'Aucun médecin trouvé',
  },
  DoctorReviews: {
    title: 'Avis sur le médecin',
    widgetTitle: 'Avis',
    empty: "Ce médecin n'a pas encore d'avis.",
    ratingCount: {
      one: '{{count}} note',
      few: '{{count}} notes',
      many: '{{count}} notes',
      other: '{{count}} notes',
    },
  },
  DoctorReviewAdd: {
    title: 'Évaluez le médecin',
    success: 'Merci pour votre avis !',
  },
  Reviews: {
    title: 'Avis',
    filterOptions: {
      anonymous: 'Anonymes',
      notAnonymous: 'Non anonymes',
    },
    sortOptions: {
      newFirst: "Les plus récents d'abord",
      positiveFirst: "Les plus positifs d'abord",
      negativeFirst: "Les plus négatifs d'abord",
    },
  },
  AddReview: {
    title: 'Laissez un avis',
    text: "Votre avis aidera d'autres patients",
  },
  AddReviewSuccess: {
    title: 'Merci pour votre avis !',
  },
}
