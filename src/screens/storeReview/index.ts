export {StoreReviewRequestor} from './StoreReviewRequestor'
export {storeReviewService} from './storeReviewService'
