import {openOutside} from '@/utils/openAddress'

/** Opens the phone's dialler with a number, however that is written. */
export const callPhone = (phone: string) => openOutside(`tel:${phone.replace(/[^\d+]/g, '')}`)
