/*
 * Collects a star rating and an optional text and sends them as one review. The screen holds the
 * two inputs, while the hook below it owns the request, the step to the success screen and the
 * display of errors. The ids of the doctor and the clinic come from the route's params and are
 * merged into the review on submit.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {showApiError, useAddDoctorReview} from '@/api'
import {successTickSvg} from '@/assets/illustrations'
import {FormWrapper, InputField, StarRatingPicker} from '@/components'
import {useOneAtATime} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {rem} from '@/theme'

export function DoctorReviewAddScreen() {
  const {t} = useTranslation()
  const {params} = useRoute<'DoctorReviewAdd'>()
  const {send, isSending} = useSendReview()
  // Zero means that no star was picked yet, and the form stays disabled until that changes.
  const [rating, setRating] = useState(0)
  const [text, setText] = useState('')

  return (
    <FormWrapper
      buttonText={t('common.leaveReview')}
      disabled={rating === 0}
      isLoading={isSending}
      onSubmit={() => send({...params, rating, text})}
      contentStyle={styles.form}
    >
      <StarRatingPicker
        label={t('DoctorReviewAdd.title')}
        value={rating}
        maxValue={5}
        onChange={setRating}
      />
      <InputField
        // The clinic wants it in Russian for everybody.
        label="Текст отзыва"
        multiline
        autoCapitalize="sentences"
        maxLength={500}
        value={text}
        onChangeText={setText}
      />
    </FormWrapper>
  )
}

function useSendReview() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {run, isStillHere} = useOneAtATime()
  const {addDoctorReview, isPending} = useAddDoctorReview()

  // If the request is rejected, the navigation is skipped and showApiError gets the error, so the
  // form stays open with what was typed. The same form stays when the request succeeds but
  // addDoctorReview gives a falsy answer.
  const send = (review: Parameters<typeof addDoctorReview>[0]) =>
    run(async () => {
      const isTaken = await addDoctorReview(review)
      if (!isTaken || !isStillHere()) return
      // The way back mustn't lead to a form that was sent.
      navigation.replace('StatusScreen', {
        headerShown: false,
        imageSvg: successTickSvg,
        subTitle: t('DoctorReviewAdd.success'),
        gotoButtonText: t('common.close'),
        gotoButtonIsSecondary: true,
      })
    }).catch(showApiError)

  return {send, isSending: isPending}
}

const styles = StyleSheet.create({
  form: {gap: rem(48), paddingTop: rem(12)},
})
