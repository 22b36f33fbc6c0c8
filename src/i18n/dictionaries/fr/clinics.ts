import type {clinics as ru} from '../ru/clinics'

export const clinics: typeof ru = {
  Clinic: {
    contacts: 'Contacts',
    aboutClinic: 'À propos de la clinique',
  },
  Clinics: {
    aboutClinicShort: 'sur la clinique',
    ageFilter: {
      any: 'Tous',
      adult: 'Adultes',
      child: 'Enfants',
    },
  },
  ClinicsMap: {
    routeText: 'Créer un itinéraire',
    specsText: 'Trouver un spécialiste',
    emptyMapApps: 'Aucune application disponible',
    mapApiError:
      'Le service de cartes est momentanément indisponible, veuillez réessayer plus tard.',
  },
  ClinicTabs: {
    contacts: 'Contacts',
    doctors: 'Médecins',
    photos: 'Photos',
    reviews: 'Avis',
  },
}
