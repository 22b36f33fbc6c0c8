import {useRef, useState} from 'react'
import {$api, formatInputDateToApiFormat, invalidate, QueryKeys, useAppInfo} from '@/api'
import {type InputFieldHandle, StepByStepForm} from '@/components'
import {useTranslation} from '@/i18n'
import type {ConfirmVisitProps} from '@/scenes'
import {ConfirmVisitForm} from './ConfirmVisitForm'
import {ContactPhoneForm} from './ContactPhoneForm'
import {FullNameForm, type FullNameValues} from './FullNameForm'
import type {VisitPatient} from './useVisitPatient'
import type {VisitSubmission} from './useVisitSubmission'

type StepName = 'FULLNAME' | 'PHONE' | 'CONFIRM'

interface ConfirmVisitStepsProps extends VisitSubmission {
  choice: ConfirmVisitProps
  knownPatient: VisitPatient
  /** nobody's for a guest */
  ownerId?: string
}

export function ConfirmVisitSteps({
  choice,
  knownPatient,
  ownerId,
  isSending,
  bookVisit,
  requestVisit,
}: ConfirmVisitStepsProps) {
  const {t} = useTranslation()
  const {isPetClinic} = useAppInfo()
  const {record} = knownPatient
  const isGuest = !ownerId
  const isRequest = isGuest || !choice.timeSlot

  // Records that are read later fill gaps; what the patient typed stays.
  const [typed, setTyped] = useState<Partial<VisitPatient>>({})
  const patient = {...knownPatient, ...typed}

  // Chosen once: a step would go as soon as its answer is saved, and move the others.
  const [steps] = useState(() => {
    const isNameAsked = isGuest || (!record?.birthDate && !isPetClinic)
    const names: (StepName | false)[] = [
      isNameAsked && 'FULLNAME',
      !knownPatient.phone && 'PHONE',
      'CONFIRM',
    ]
    return names.filter(name => name !== false)
  })
  /** Without a record, or when it couldn't be read, the name is asked for, too. Then no record is changed. */
  const [isNameWanted] = useState(!record)
  const [step, setStep] = useState(0)
  /** Goes by the step's name, so that two quick presses skip no step. */
  const goOnFrom = (name: StepName) => setStep(steps.indexOf(name) + 1)

  const lastNameField = useRef<InputFieldHandle>(null)
  const phoneField = useRef<InputFieldHandle>(null)
  const fields = {FULLNAME: lastNameField, PHONE: phoneField, CONFIRM: null}

  const saveUserInfo = $api.useMutation('patch', '/user/info', {
    onSuccess: () => invalidate(QueryKeys.userProfile),
  })

  const submitName = ({birthDate, ...name}: FullNameValues) => {
    if (isNameWanted) {
      setTyped({...typed, ...name})
    } else {
      const body = {mmkId: ownerId, birthDate: formatInputDateToApiFormat(birthDate)}
      saveUserInfo.mutate({body})
    }
    goOnFrom('FULLNAME')
  }

  const submit = (comment: string) => {
    // If saving the birth date has failed, it is tried again, or the next booking would ask for it once more.
    if (saveUserInfo.isError) saveUserInfo.mutate(saveUserInfo.variables)
    return isRequest ? requestVisit(patient) : bookVisit(patient, comment)
  }

  const pages = {
    FULLNAME: (
      <FullNameForm ref={lastNameField} isNameWanted={isNameWanted} onSubmit={submitName} />
    ),
    PHONE: (
      <ContactPhoneForm
        ref={phoneField}
        phone={patient.phone}
        isRequired={isRequest || !record?.mmkList?.length}
        onChange={phone => setTyped({...typed, phone})}
        onSubmit={() => goOnFrom('PHONE')}
      />
    ),
    CONFIRM: (
      <ConfirmVisitForm
        choice={choice}
        patient={patient}
        ownerId={ownerId}
        isLoading={isSending}
        submitButtonText={t(
          isRequest ? 'ConfirmVisit.makeAppointmentRequestToEmail' : 'ConfirmVisit.makeAppointment',
        )}
        onSubmit={submit}
      />
    ),
  }

  return (
    <StepByStepForm
      step={step}
      steps={steps.map(name => ({name, ref: fields[name]}))}
      onChangeStep={setStep}
    >
      {steps.map(name => (
        <StepByStepForm.Step key={name}>{pages[name]}</StepByStepForm.Step>
      ))}
    </StepByStepForm>
  )
}
