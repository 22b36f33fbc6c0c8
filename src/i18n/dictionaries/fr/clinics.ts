/*
 * Lists the French texts for clinic pages, the clinic list with its age filter, and the map, under
 * the keys the Russian dictionary defines.
 */
import type {clinics as ru} from '../ru/clinics'

/**
 * aboutClinicShort begins in lower case, unlike aboutClinic. The map messages cover separate
 * cases: no app to open a route, the map service being down, and streets missing while clinics
 * still show.
 */
export const clinics: typeof ru = {
  Clinic: {
    contacts: 'Contacts',
    aboutClinic: 'À propos de la clinique',
    previousPhoto: 'Photo précédente',
    nextPhoto: 'Photo suivante',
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
    streetsMissing: 'Les rues ne peuvent pas être affichées, seulement les cliniques',
  },
  ClinicTabs: {
    contacts: 'Contacts',
    doctors: 'Médecins',
    photos: 'Photos',
    reviews: 'Avis',
  },
}
