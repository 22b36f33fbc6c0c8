export {VisitEventItem} from './card/VisitEventItem'
export {VisitInfoScreen} from './info/VisitInfoScreen'
export {PayButton} from './payment/PayButton'
export {VisitsListScreen} from './VisitsListScreen'
