export {PromoActionDetailScreen} from './PromoActionDetailScreen'
export {PromoActionListScreen} from './PromoActionListScreen'
export {PromocodeSuccessScreen} from './PromocodeSuccessScreen'
export {PromoPreviewList} from './PromoPreviewList'
