import {buildWebIfNeeded} from '../../scripts/build'

/** So that no flow runs with yesterday's app. */
export default () => buildWebIfNeeded({BRAND: process.env.BRAND || 'trial', CLINIC: 'page'})
