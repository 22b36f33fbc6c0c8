import {useState} from 'react'
import {useAddMmkReview, useAppInfo, useChosenOwner, useGetErrorMessage} from '@/api'
import {FormWrapper, InputField, Markdown, ModalSheet, StarRatingPicker} from '@/components'
import {useTranslation} from '@/i18n'
import {getRecordKey, type useReviewSheet} from './useReviewSheet'

type ReviewSheetProps = ReturnType<typeof useReviewSheet>['sheetProps']

/** Takes the review of a record, and thanks for it. */
export function ReviewSheet({
  record,
  rating,
  onRatingChange,
  sentRating,
  onSend,
  modalId,
  closeModal,
}: ReviewSheetProps) {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const {data: owner} = useChosenOwner()
  const {mutateAsync, variables, error, isPending} = useAddMmkReview()
  // By record. They stay when the sheet is closed.
  const [comments, setComments] = useState<Record<string, string>>({})
  if (!record) return null

  const {id, clinicId} = record
  const key = getRecordKey(record)
  const comment = comments[key] ?? ''
  const isOfLastSending = variables?.motconsuId === id && variables.clinicId === clinicId

  const send = async () => {
    const review = {mmkId: owner?.number, clinicId, motconsuId: id, rating, text: comment}
    try {
      await mutateAsync(review)
      onSend(record, rating)
    } catch {
      // The form shows why.
    }
  }

  return (
    <ModalSheet id={modalId}>
      {sentRating ? (
        <Thanks rating={sentRating} onClose={closeModal} />
      ) : (
        <FormWrapper
          buttonText={t('common.send')}
          disabled={rating === 0}
          isLoading={isPending}
          error={isOfLastSending ? getErrorMessage(error) : undefined}
          onSubmit={send}
        >
          <StarRatingPicker
            label={t('MedCard.review.addReview')}
            value={rating}
            maxValue={5}
            onChange={onRatingChange}
          />
          <InputField
            name="comment"
            label="Комментарий"
            value={comment}
            onChangeText={text => setComments({...comments, [key]: text})}
            multiline
            maxLength={1000}
          />
        </FormWrapper>
      )}
    </ModalSheet>
  )
}

function Thanks({rating, onClose}: {rating: number; onClose: () => void}) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const text = rating > 3 ? appInfo?.mmkReviewHighRaiting : appInfo?.mmkReviewLowRaiting
  return (
    <FormWrapper buttonText={t('common.close')} onSubmit={onClose}>
      <Markdown text={text ?? ''} />
    </FormWrapper>
  )
}
