import {useState} from 'react'
import {useAppInfo} from '@/api'
import type {MmkHeader} from '@/api/schema'
import {useModal} from '@/components'

/**
 * Which record of a screen is being rated. One `ReviewSheet` does for all of them; it stands apart
 * from what opens it, since that turns into a caption once the review is sent.
 */
export function useReviewSheet() {
  const {appInfo} = useAppInfo()
  const [record, setRecord] = useState<MmkHeader>()
  const [rating, setRating] = useState(0)
  const [sentRatings, setSentRatings] = useState<Record<number, number>>({})
  const {modalId, showModal, closeModal} = useModal({onClose: () => setRating(0)})

  return {
    isOffered: !!appInfo?.showReviewVisitDoctor,
    isReviewed: ({id, rating: knownRating}: MmkHeader) => !!knownRating || !!sentRatings[id],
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
      sentRating: record && sentRatings[record.id],
      onSend: (id: number, sentRating: number) =>
        setSentRatings(sent => ({...sent, [id]: sentRating})),
      modalId,
      closeModal,
    },
  }
}
