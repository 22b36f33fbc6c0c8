/*
 * Takes a problem report and sends it to support as one plain text. The e-mail may be left empty,
 * but then a dialog first asks whether to enter it or to send without it. Both ways lead to
 * submit, which passes the values to useSendReport, and there writeReport turns them into the
 * text. The description is cleared once the report is sent and kept when it isn't.
 */
import {useEffect, useRef, useState} from 'react'
import {useForm} from 'react-hook-form'
import {Keyboard} from 'react-native'
import {$api, getErrorMessage, sendLetter, useUserInfo} from '@/api'
import type {UserInfo} from '@/api/schema'
import {ControlledTextInput, Dialog, FormWrapper, type InputFieldHandle} from '@/components'
import {useOneAtATime} from '@/hooks'
import {useTranslation} from '@/i18n'
import {device} from '@/platform/device'
import {useNavigation} from '@/scenes'
import {useStatusScreenPresetSuccess} from '@/screens/common'
import {toFullName} from '@/utils/text'
import {isEmailValid} from '@/utils/validators'
import {showUnsent} from './showUnsent'

interface ReportValues {
  name: string
  email: string
  description: string
}

/** Tells the clinic's technical support what went wrong. */
export function ReportErrorScreen() {
  const {t} = useTranslation()
  const {userInfo: user} = useUserInfo()
  const {send, isLoading} = useSendReport(user)
  const [isAskingForEmail, setIsAskingForEmail] = useState(false)
  const emailField = useRef<InputFieldHandle>(null)
  const descriptionField = useRef<InputFieldHandle>(null)

  const {control, handleSubmit, formState, setValue, getValues} = useForm<ReportValues>({
    mode: 'onChange',
    // After a sign-in the record comes later than the form. What was typed by then stays.
    values: {name: user ? toFullName(user) : '', email: user?.email ?? '', description: ''},
    resetOptions: {keepDirtyValues: true},
  })
  // The name and e-mail are filled from the record where it has them, so typing starts at the
  // description.
  useEffect(() => descriptionField.current?.focus(), [])

  // Called by the form's button when there is an e-mail, and by the dialog when there is none.
  // handleSubmit checks the fields in both cases.
  const submit = handleSubmit(async values => {
    // The form stays mounted under the success screen, so a sent text would still be there on
    // return. The name and e-mail are kept for a next report.
    if (await send(values)) setValue('description', '')
  })

  // The dialog also opens for an e-mail made of blanks, so the field is first set back to the
  // record's address, or to nothing, and then focused.
  const enterEmail = () => {
    setValue('email', user?.email ?? '')
    // The closing dialog keeps the focus until it has faded away.
    setTimeout(() => emailField.current?.focus(), 400)
  }

  return (
    <>
      <FormWrapper
        title={t('ReportError.description')}
        buttonText={t('ReportError.form.send')}
        disabled={!formState.isValid}
        isLoading={isLoading}
        onSubmit={() => (getValues('email').trim() ? submit() : setIsAskingForEmail(true))}
      >
        <ControlledTextInput
          control={control}
          name="name"
          label={t('ReportError.form.name')}
          returnKeyType="next"
          onSubmitEditing={() => emailField.current?.focus()}
          isRequired
        />
        <ControlledTextInput
          ref={emailField}
          control={control}
          name="email"
          label={t('ReportError.form.email')}
          keyboardType="email-address"
          autoCapitalize="none"
          returnKeyType="next"
          onSubmitEditing={() => descriptionField.current?.focus()}
          rules={{
            validate: email =>
              !email.trim() ||
              isEmailValid(email.trim()) ||
              t('validations.errors.incorrectFormat'),
          }}
        />
        <ControlledTextInput
          ref={descriptionField}
          control={control}
          name="description"
          label={t('ReportError.form.errorDescription')}
          autoCapitalize="sentences"
          multiLine
          isRequired
        />
      </FormWrapper>
      <Dialog
        isVisible={isAskingForEmail}
        onClose={() => setIsAskingForEmail(false)}
        title={t('ReportError.dialog.title')}
        text={t('ReportError.dialog.text')}
        actions={[
          {text: t('ReportError.dialog.enterEmail'), isBold: true, onPress: enterEmail},
          {text: t('ReportError.dialog.sendAnyway'), onPress: submit},
        ]}
      />
    </>
  )
}

/**
 * Sends a report and, on success, opens the status screen. Its send tells the outcome as a boolean
 * and doesn't throw when the request fails, so the form can decide what to clear.
 */
function useSendReport(user?: UserInfo) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const preset = useStatusScreenPresetSuccess()
  const {run, isStillHere} = useOneAtATime()
  const {mutateAsync, isPending} = $api.useMutation('post', '/error')

  /** True when the clinic has it. */
  const send = async (values: ReportValues) => {
    // Set from inside the run, and left false if the request fails or the run doesn't take place.
    let isSent = false
    await run(async () => {
      Keyboard.dismiss()
      try {
        const body = {errorText: writeReport(values, user), platform: 'android'} as const
        await sendLetter(() => mutateAsync({body}))
      } catch (failure) {
        // An empty message is turned into undefined, so showUnsent isn't given a blank text to
        // show.
        showUnsent(failure, getErrorMessage(failure) || undefined)
        return
      }
      // Set before the check below: the report has arrived even if the patient has left the screen
      // by now.
      isSent = true
      if (!isStillHere()) return
      // Pushed on top, unlike a replace, so the form lives on beneath and has to be emptied by its
      // submit.
      navigation.push('StatusScreen', {
        ...preset,
        title: t('ReportError.successScreen.title'),
        subTitle: t('ReportError.successScreen.subTitle'),
        text: t('ReportError.successScreen.text'),
        gotoScreen: 'Home',
        gotoAndClearNavigation: true,
      })
    })
    return isSent
  }

  return {send, isLoading: isPending}
}

/** In the language of those who read it, whatever the patient's is. */
export const writeReport = ({description, name, email}: ReportValues, user?: UserInfo) =>
  [
    description,
    `ЭМК: ${user?.mmkList?.[0]?.ppid ?? ''}`,
    `Имя: ${name}`,
    `Email: ${email}`,
    '',
    '',
    `App version: ${device.appName}/${device.appVersion} Build ${device.appBuildNumber}`,
    `Device OS: ${device.systemName} ${device.systemVersion}`,
    `Device model: ${device.brand} ${device.model}`,
  ].join('\n')
