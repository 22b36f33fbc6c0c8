export {AppCodesItem} from './AppCodesItem'
export {NetworkRequestError} from './NetworkRequestError'
export {NetworkRequestErrorScreen} from './NetworkRequestErrorScreen'
export {StatusScreen} from './StatusScreen'
export {SuccessScreen} from './SuccessScreen'
export {
  useStatusScreenPresetEmptyMedCard,
  useStatusScreenPresetSuccess,
} from './statusScreenPresets'
