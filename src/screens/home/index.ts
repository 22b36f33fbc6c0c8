export {ClinicSwitchDialog} from './clinics/ClinicSwitchDialog'
export {HomeScreen} from './HomeScreen'
export {FastDecisionScreen} from './quickActions/FastDecisionScreen'
