/*
 * Leads the patient through the pages of a doctor's call and sends it at the end. The screen first
 * waits for the app's info and the patient, then mounts Steps for that patient. Each page confirms
 * its own answers to proceed, which gathers them in values and either moves on or makes the call.
 * A notice from the clinic, if there is one, covers the pages until it is read.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {useAppInfo, useGetErrorMessage} from '@/api'
import type {UserInfo} from '@/api/schema'
import {HideKeyboardButton, Loader, StepByStepForm} from '@/components'
import {useTranslation} from '@/i18n'
import {useCovered} from '@/primitives/covered'
import {useNavigation} from '@/scenes'
import {useVisitPatient} from '@/screens/booking'
import {NetworkRequestError} from '@/screens/common'
import {useCommonStyles} from '@/theme'
import {AddressStep} from './AddressStep'
import {DmsStep} from './DmsStep'
import {type DoctorCallValues, getInitialValues} from './doctorCallValues'
import {FormStep} from './FormStep'
import {Notice} from './Notice'
import {PatientStep} from './PatientStep'
import {useCallDoctorHome} from './useCallDoctorHome'

/**
 * Matched by index with the pages in Steps, so both lists need the same order and length. The last
 * step is also found from this one.
 */
const STEPS = [{name: 'PATIENT_INFO'}, {name: 'FORM'}, {name: 'ADDRESS'}, {name: 'DMS'}]

/** Asks the clinic to send a doctor home. */
export function CallDoctorHomeScreen() {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const {appInfo} = useAppInfo()
  const {patient, ownerId, isLoading, error, reload} = useVisitPatient()

  // Checked before ownerId, which may be missing just because it is still loading, and that isn't
  // an error.
  if (isLoading || !appInfo) return <Loader fill />
  if (!ownerId) {
    return (
      <NetworkRequestError
        error={getErrorMessage(error) ?? t('errors.networkError')}
        customBtnText={t('common.refresh')}
        customBtnAction={reload}
      />
    )
  }
  // The key starts the steps afresh for another patient. Without it, the answers and the step of
  // the one before would stay.
  return <Steps key={ownerId} record={patient.record} />
}

function Steps({record}: {record?: UserInfo}) {
  const navigation = useNavigation()
  const {fill} = useCommonStyles()
  const text = useAppInfo().appInfo?.doctorBeforeCallText
  const [readNotice, setReadNotice] = useState<string>()
  // The text that was read is remembered, not merely that one was, so a notice with new words is
  // shown again.
  const isNoticeShown = !!text && text !== readNotice

  const [step, setStep] = useState(0)
  const [values, setValues] = useState(() => getInitialValues(record))
  const {callDoctor, isLoading} = useCallDoctorHome()

  // The header isn't covered by the notice, so its button is taken away while the notice is shown.
  useEffect(() => {
    navigation.setOptions({headerRight: isNoticeShown ? undefined : () => <HideKeyboardButton />})
  }, [navigation, isNoticeShown])

  const proceed = (answers: Partial<DoctorCallValues>) => {
    // The state changes only with the next render, so the call is given the merged answers
    // directly; values would still lack those of the last page.
    const all = {...values, ...answers}
    setValues(all)
    // With four steps the last index is 3: confirming there makes the call, and the step stays
    // where it is.
    if (step === STEPS.length - 1) return callDoctor(all)
    setStep(step + 1)
  }

  return (
    <View style={fill}>
      <View style={fill} {...useCovered(isNoticeShown)}>
        <StepByStepForm steps={STEPS} step={step} onChangeStep={setStep}>
          {[PatientStep, FormStep, AddressStep, DmsStep].map((Page, index) => (
            <StepByStepForm.Step key={STEPS[index]?.name}>
              <Page values={values} isLoading={isLoading} onConfirm={proceed} />
            </StepByStepForm.Step>
          ))}
        </StepByStepForm>
      </View>
      {/* Over the steps, which stay mounted and keep what was typed, even when the notice changes. */}
      {isNoticeShown && <Notice text={text} onPress={() => setReadNotice(text)} />}
    </View>
  )
}
