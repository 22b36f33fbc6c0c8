export {CardItem} from './specialities/CardItem'
export {SpecialitiesList} from './specialities/SpecialitiesList'
export {SpecsScreen} from './specialities/SpecsScreen'
