/*
 * Gathers what people send to the staff and leads the app to the operators' chat. Calls for a
 * doctor, reviews and error reports all join the shared list clinic.letters, told apart by
 * subject. Only the doctor's call is checked for missing fields first.
 */
import {openGroup} from './chat/rooms'
import type {Clinic} from './clinic'
import {ownerOf} from './owners'
import {Refusal, type Routes} from './routes'

/** What a patient writes to the clinic's staff. The desk shows it. */
export function addLetterRoutes(clinic: Clinic, routes: Routes) {
  routes.patient('post', '/clinic/doctorCall', ({body}) => {
    if (!body.lastName || !body.phoneNumber || !body.address) throw new Refusal(400, 'incomplete')
    clinic.letters.push({subject: 'Вызов врача на дом', ...body})
  })
  routes.open('post', '/review', ({body}) => {
    clinic.letters.push({subject: 'Отзыв о приложении', ...body})
  })
  routes.open('post', '/error', ({body}) => {
    clinic.letters.push({subject: 'Сообщение об ошибке', ...body})
  })
}

/** Where the app finds the operators who answer patients. */
export function addOperatorRoutes(clinic: Clinic, routes: Routes) {
  routes.patient('get', '/chat/operatorInfo', ({account, query}) => ({
    groupId: openGroup(clinic, account, ownerOf(account, query.mmkId)).groupId,
  }))
  // Without an account the answer is an empty object, not a refusal.
  routes.guest('get', '/naumenApi/chatToken', ({account}) =>
    account ? {token: `operator-chat-${account.id}`} : {},
  )
}
