import {buildPhoneIfNeeded} from '../../scripts/build'

/** So that no flow runs with yesterday's app. */
export default () => buildPhoneIfNeeded()
