import {buildWebIfNeeded} from '../../scripts/build'

/** The flows try the code as it is now, however they are started. */
export default () => buildWebIfNeeded({BRAND: 'trial', CLINIC: 'page'})
