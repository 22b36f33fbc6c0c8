/*
 * Supplies the English texts for the list of clinics, their map and the tabs of a single clinic.
 */
import type {clinics as ru} from '../ru/clinics'

/**
 * No text here takes a value or has plural forms. aboutClinicShort begins in lower case, unlike
 * aboutClinic, so the two aren't interchangeable.
 */
export const clinics: typeof ru = {
  Clinic: {
    contacts: 'Contacts',
    aboutClinic: 'About the clinic',
    previousPhoto: 'Previous photo',
    nextPhoto: 'Next photo',
  },
  Clinics: {
    aboutClinicShort: 'about clinic',
    ageFilter: {
      any: 'All',
      adult: 'Adults',
      child: 'Children',
    },
  },
  ClinicsMap: {
    routeText: 'Build a route',
    specsText: 'Find a specialist',
    emptyMapApps: 'No apps available',
    mapApiError: 'The map service is currently unavailable, please try again later.',
    streetsMissing: "The streets can't be shown now, only the clinics",
  },
  ClinicTabs: {
    contacts: 'Contacts',
    doctors: 'Doctors',
    photos: 'Photos',
    reviews: 'Reviews',
  },
}
