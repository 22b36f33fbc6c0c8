/*
 * Shows a review form and sends what was filled in. The values pass from handleSubmit to
 * sendReview, which runs the request through useOneAtATime. Once it is sent, the success screen
 * takes the form's place; if it fails, showUnsent tells so and the form stays as it was.
 */
import {useRef} from 'react'
import {useController, useForm} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {$api, sendLetter, useUserInfo} from '@/api'
import {CheckBox, ControlledTextInput, FormWrapper, type InputFieldHandle} from '@/components'
import {useOneAtATime, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem} from '@/theme'
import {showUnsent} from './showUnsent'

interface ReviewValues {
  email: string
  receiveReply: boolean
  review: string
}

/** Tells the clinic what the patient thinks of the app. */
export function LeaveReviewScreen() {
  const {t} = useTranslation()
  const {top} = useSafeAreaInsets()
  const {userInfo} = useUserInfo()
  const {sendReview, isLoading} = useSendReview()
  // Lets the keyboard's "next" key in the e-mail field move on to the review.
  const reviewField = useRef<InputFieldHandle>(null)
  const {control, handleSubmit} = useForm<ReviewValues>({
    // The patient's record may come later than the form. What was typed by then stays.
    values: {email: userInfo?.email ?? '', receiveReply: false, review: ''},
    resetOptions: {keepDirtyValues: true},
  })
  // ControlledTextInput takes control itself, but CheckBox knows just a value and a callback, so
  // this field is tied to the form by hand.
  const {field} = useController({control, name: 'receiveReply'})

  return (
    <View style={[styles.screen, {paddingTop: top + rem(64)}]}>
      <AppText type="h2" align="center" role="heading">
        {t('LeaveReview.title')}
      </AppText>
      <FormWrapper
        buttonText={t('common.send')}
        isLoading={isLoading}
        onSubmit={handleSubmit(sendReview)}
        contentStyle={styles.form}
      >
        <ControlledTextInput
          control={control}
          name="email"
          label={t('form.email.label')}
          placeholder={t('form.email.placeholder')}
          keyboardType="email-address"
          autoCapitalize="none"
          returnKeyType="next"
          onSubmitEditing={() => reviewField.current?.focus()}
          isRequired
        />
        <CheckBox
          label={t('LeaveReview.form.receiveReply')}
          value={field.value}
          onValueChange={field.onChange}
          style={styles.checkBox}
        />
        <ControlledTextInput
          ref={reviewField}
          control={control}
          name="review"
          label={t('LeaveReview.form.review.label')}
          placeholder={t('LeaveReview.form.review.placeholder')}
          autoCapitalize="sentences"
          multiLine
          numberOfLines={2}
          isRequired
        />
      </FormWrapper>
    </View>
  )
}

/** The server wants a rating, but the form has no stars. */
const USUAL_RATING = 3

/**
 * Kept apart from the form: it takes the form's values, sends them and decides where to go next.
 * The form needs from it just the function and whether a request is under way.
 */
function useSendReview() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {run, isStillHere} = useOneAtATime()
  const {mutateAsync, isPending} = $api.useMutation('post', '/review')

  // Renames the form's fields to those of the request: review becomes reviewText and receiveReply
  // becomes answerRequired.
  const sendReview = ({email, review: reviewText, receiveReply: answerRequired}: ReviewValues) =>
    run(async () => {
      try {
        const body = {rating: USUAL_RATING, email, reviewText, answerRequired}
        // The request is handed over as a function, so sendLetter is the one that starts it.
        await sendLetter(() => mutateAsync({body}))
      } catch (failure) {
        // The failure ends here. Without the return, the patient would be thanked for a review
        // that wasn't sent.
        showUnsent(failure)
        return
      }
      // The patient may have left during the request, and then there is no form to replace. A form
      // merely covered by another screen still counts as here.
      if (!isStillHere()) return
      // Replaced and not pushed, so that "back" doesn't lead to a filled form which could be sent
      // a second time.
      navigation.replace('SuccessScreen', {
        headerShown: false,
        text: t('LeaveReviewSuccess.text'),
        buttonText: t('common.proceed'),
      })
    })

  return {sendReview, isLoading: isPending}
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  form: {justifyContent: 'center'},
  checkBox: {marginTop: rem(1), marginBottom: rem(22)},
})
