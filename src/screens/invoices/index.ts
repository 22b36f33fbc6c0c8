export {InvoicesScreen} from './InvoicesScreen'
export {PaymentWebScreen} from './payment/PaymentWebScreen'
export {PostPaymentScreen} from './payment/PostPaymentScreen'
