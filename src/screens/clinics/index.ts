export {ClinicsScreen} from './list/ClinicsScreen'
export {ClinicMapScreen, ClinicsOnMapScreen} from './map/ClinicMapScreens'
export {ClinicScreen} from './page/ClinicScreen'
