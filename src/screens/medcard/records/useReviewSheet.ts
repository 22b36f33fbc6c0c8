import {useState} from 'react'
import {useAppInfo} from '@/api'
import type {MmkHeader} from '@/api/schema'
import {useModal} from '@/components'

/** Two clinics may give the same number. */
export const getRecordKey = ({id, clinicId}: MmkHeader) => `${clinicId}-${id}`

/**
 * Which record of a screen is being rated. All share one `ReviewSheet`. It isn't inside the button
 * that opens it, since that turns into a caption once the review is sent.
 */
export function useReviewSheet() {
  const {appInfo} = useAppInfo()
  const [record, setRecord] = useState<MmkHeader>()
  const [rating, setRating] = useState(0)
  const [sentRatings, setSentRatings] = useState<Record<string, number>>({})
  const {modalId, showModal, closeModal} = useModal({onClose: () => setRating(0)})

  return {
    isOffered: !!appInfo?.showReviewVisitDoctor,
    isReviewed: (header: MmkHeader) => !!header.rating || !!sentRatings[getRecordKey(header)],
    rating,
    open: (opened: MmkHeader, chosenRating = 0) => {
      setRecord(opened)
      setRating(chosenRating)
      showModal()
    },
    sheetProps: {
      record,
      rating,
      onRatingChange: setRating,
      sentRating: record && sentRatings[getRecordKey(record)],
      onSend: (sentTo: MmkHeader, sentRating: number) => {
        // In a variable, since the React compiler doesn't understand a call in a computed field name.
        const key = getRecordKey(sentTo)
        setSentRatings(sent => ({...sent, [key]: sentRating}))
      },
      modalId,
      closeModal,
    },
  }
}
