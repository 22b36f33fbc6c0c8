import type {InputKind} from '@/components'

/** What a patient may sign in with, as the clinic has it. */
export const getInputKind = (authIdentifiers?: string): InputKind =>
  authIdentifiers === 'email' || authIdentifiers === 'phone' ? authIdentifiers : 'emailOrPhone'
