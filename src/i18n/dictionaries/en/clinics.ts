import type {clinics as ru} from '../ru/clinics'

export const clinics: typeof ru = {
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
    emptyMapApps: 'No apps available',
    mapApiError: 'The map service is currently unavailable, please try again later.',
    routeText: 'Route text',
    specsText: 'Specs text',
  },
  ClinicTabs: {
    contacts: 'Contacts',
    doctors: 'Doctors',
    photos: 'Photos',
    reviews: 'Reviews',
  },
}
