import {useEffect, useRef} from 'react'
import {cancellation} from '@/api'
import {useNavigation} from '@/scenes'

/**
 * For the answers that sign a patient in. One that comes after the form was left is given up: somebody else
 * may be signing in on this phone by then, and would be in the wrong account.
 */
export function useUnlessLeft() {
  const navigation = useNavigation()
  const isLeft = useRef(false)

  // Not when the form unmounts: a new activity does that, too, and the patient still waits.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        isLeft.current = true
      }),
    [navigation],
  )

  return async <Answer>(request: Promise<Answer>) => {
    const answer = await request
    if (isLeft.current) throw cancellation('The form was left')
    return answer
  }
}
