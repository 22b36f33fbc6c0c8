import {useEffect, useRef} from 'react'
import {translate} from '@/i18n'
import {inTime} from '@/utils/inTime'
import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {findBookableDirection} from './directions'
import {getErrorMessage, isRetryableError, NETWORK_FAILURE} from './errors'
import {invalidate} from './queryClient'
import {QueryKeys} from './queryKeys'
import type {AddVisitRequest} from './schema'
import {sendForGood} from './sendForGood'

type VisitTime = Partial<Pick<AddVisitRequest, 'mmkId' | 'plSubjId' | 'visitDate'>>

/** There may be several: a parent can book one time for two children, both under the parent's card. */
async function readVisitIdsAt({mmkId, plSubjId, visitDate}: VisitTime) {
  const query = {mmkId, futureVisits: true, includeCancelled: false, startIndex: 0, count: 100}
  const visits = await readAnswer(fetchClient.GET('/visit/list', {params: {query}}))
  return visits
    .filter(
      ({startDateTime, doctor}) => startDateTime === visitDate && doctor?.plSubjId === plSubjId,
    )
    .map(({id}) => id)
}

/** A refusal can't wait longer for the list of visits. */
const LONGEST_LOOK = 3000

/**
 * The clinic says only that the time is taken. Perhaps by a first try of the patient's, whose answer got lost:
 * whoever obeys and chooses another time has two visits.
 */
async function explainRefusal(failure: unknown, visit: VisitTime, earlierIds?: number[]) {
  const isRefusal = !(failure instanceof Error) && !isRetryableError(failure)
  if (!isRefusal) return failure
  const ownIds = earlierIds ?? (await inTime(readVisitIdsAt(visit), LONGEST_LOOK).catch(() => []))
  if (!ownIds.length) return failure
  const texts = [getErrorMessage(failure), translate('errors.alreadyBooked')]
  return new Error(texts.filter(Boolean).join('\n'))
}

/**
 * Books a visit and resolves with its id.
 *
 * When the answer gets lost, the new visit is the one that wasn't there before. So the patient's visits at the
 * chosen time are read as soon as it is known.
 */
export function useBookVisit({mmkId, plSubjId, visitDate}: VisitTime) {
  const {mutateAsync} = $api.useMutation('post', '/visit/add')
  const earlierVisits = useRef<{ids?: number[]; isSent?: boolean}>({})

  useEffect(() => {
    const earlier: typeof earlierVisits.current = {}
    earlierVisits.current = earlier
    if (!mmkId || !visitDate) return
    const keep = (ids: number[]) => {
      // After the sending, a list may hold the new visit, too. One without any still says that there was none.
      if (!earlier.isSent || !ids.length) earlier.ids = ids
    }
    readVisitIdsAt({mmkId, plSubjId, visitDate}).then(keep, () => {})
  }, [mmkId, plSubjId, visitDate])

  return async ({patientDirectionId: directionId, ...visit}: AddVisitRequest): Promise<number> => {
    // Another person may be chosen before the clinic has answered.
    const earlier = earlierVisits.current
    const patientDirectionId =
      directionId && (await findBookableDirection(directionId, visit.mmkId))

    const book = async () => {
      earlier.isSent = true
      const id = await mutateAsync({body: {...visit, patientDirectionId}})
      // The connection has broken during the answer: whether there is a visit, only the clinic's list tells.
      if (typeof id !== 'number') throw new TypeError(NETWORK_FAILURE)
      return id
    }
    const findBooked = async () => {
      const {ids} = earlier
      if (!ids) throw new Error('The earlier visits are unknown, so none can be told to be new')
      return (await readVisitIdsAt(visit)).find(id => !ids.includes(id))
    }
    return sendForGood(book, findBooked)
      .catch(async failure => {
        throw await explainRefusal(failure, visit, earlier.ids)
      })
      .finally(() =>
        invalidate(
          QueryKeys.appointments,
          QueryKeys.directions,
          QueryKeys.schedule,
          // At a branch that is new to the patient, the booking has opened a card.
          QueryKeys.userProfile,
        ),
      )
  }
}
