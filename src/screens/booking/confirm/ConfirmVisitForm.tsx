import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {type FieldErrors, useForm} from 'react-hook-form'
import {type ScrollView, View} from 'react-native'
import {useAppInfo} from '@/api'
import {GradientButton, KeyboardAwareScroll} from '@/components'
import {useOneAtATime} from '@/hooks/useOneAtATime'
import {useTranslation} from '@/i18n'
import {onAppStateChange} from '@/platform/appState'
import {type ConfirmVisitProps, useNavigation} from '@/scenes'
import {
  keepRemarks,
  selectUnsentRemarks,
  useAppDispatch,
  useAppSelector,
  type VisitRemarks,
} from '@/store'
import {rem, theme, useCommonStyles} from '@/theme'
import nextFrame from '@/utils/nextFrame'
import {toFullName} from '@/utils/text'
import {CheckTypeEnum, CustomCheckDialog} from '../admission/CustomCheckDialog'
import {useVisitCustomCheckDialog} from '../admission/useVisitCustomCheckDialog'
import {AboutService} from './AboutService'
import {BeforeExamDescription} from './BeforeExamDescription'
import {ReasonForm} from './ReasonForm'
import {RepresentativeForm, useIsRepresentativeOffered} from './RepresentativeForm'
import {SubmitPanel} from './SubmitPanel'
import type {VisitPatient} from './useVisitPatient'
import {VisitInfoHeader} from './VisitInfoHeader'
import {type VisitRemarksForm, writeVisitComment} from './visitComment'

interface ConfirmVisitFormProps {
  choice: ConfirmVisitProps
  patient: VisitPatient
  /** whose card is booked for; nobody's for a guest */
  ownerId?: string
  /** Called when the clinic has nothing against the visit. */
  onSubmit: (comment: string) => void
  isLoading: boolean
  submitButtonText: string
}

const noRemarks: VisitRemarks = {
  isAnotherPatient: false,
  lastName: '',
  firstName: '',
  middleName: '',
  birthDate: '',
  reason: '',
}

/** Sums up the visit, takes the patient's remarks and asks the clinic whether the patient is admitted. */
export function ConfirmVisitForm({
  choice: {doctor, visitKind, date, timeSlot},
  patient,
  ownerId,
  onSubmit,
  isLoading,
  submitButtonText,
}: ConfirmVisitFormProps) {
  const {t} = useTranslation()
  const {fill} = useCommonStyles()
  const {appInfo} = useAppInfo()
  const navigation = useNavigation()
  const {record} = patient
  const {ageGroup = 'Any'} = doctor
  const isRepresentativeOffered = useIsRepresentativeOffered(ageGroup, record?.birthDate)

  const dispatch = useAppDispatch()
  // Cabinets have no id of their own.
  const doctorId = doctor.id || doctor.plSubjId
  const unsent = useAppSelector(selectUnsentRemarks(ownerId, doctorId)) ?? noRemarks
  const form = useForm<VisitRemarksForm>({
    mode: 'onChange',
    shouldFocusError: false,
    defaultValues: {...unsent, _reason: unsent.reason},
  })
  const page = useRef<ScrollView>(null)
  const [panelHeight, setPanelHeight] = useState(0)
  const {dialogProps, visitCustomCheck, isLoading: isChecking} = useVisitCustomCheckDialog()
  const {run, isStillHere} = useOneAtATime()

  // The text is kept for another time with the same doctor, and for the PIN lock, which closes the form.
  const keepTyped = useEffectEvent(() => {
    // What is being sent is kept already, until the clinic has it.
    if (isLoading || !navigation.isFocused()) return
    const {_reason: reason, ...remarks} = form.getValues()
    dispatch(keepRemarks({mmkId: ownerId, doctorId, remarks: {...remarks, reason}}))
  })
  useEffect(() => onAppStateChange(state => state === 'background' && keepTyped()), [])
  useEffect(() => navigation.addListener('beforeRemove', () => keepTyped()), [navigation])

  const askForAdmission = (remarks: VisitRemarksForm) =>
    visitCustomCheck({doctor, visitKind, timeSlot}, dialog => {
      if (!isStillHere()) return
      dispatch(keepRemarks({mmkId: ownerId, doctorId, remarks}))
      const isAccepted = dialog?.type === CheckTypeEnum.READ_AND_ACCEPT
      const acceptedAt = isAccepted ? new Date() : undefined
      // The switch may have been pressed, and then hidden when the patient's birth date came.
      const isAnotherPatient = isRepresentativeOffered && remarks.isAnotherPatient
      onSubmit(writeVisitComment({...remarks, isAnotherPatient}, {acceptedAt, record}, t))
    })

  // Not awaited: the form shows its messages only after this has returned, and they need space first.
  const scrollToError = (errors: FieldErrors<VisitRemarksForm>) => {
    const isOnlyReason = Object.keys(errors).every(name => name === 'reason')
    nextFrame({withSetTimeout: true, timeoutTime: 50}).then(() => {
      if (isOnlyReason) page.current?.scrollToEnd()
      else page.current?.scrollTo({y: 0})
    })
  }

  return (
    <View style={fill}>
      <KeyboardAwareScroll
        ref={page}
        bottomOffset={rem(80)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          gap: rem(16),
          paddingTop: theme.screenVSpace,
          paddingHorizontal: theme.screenHSpace,
          paddingBottom: panelHeight,
          // Changes that are made while the clinic answers wouldn't be sent.
          pointerEvents: isLoading ? 'none' : 'auto',
        }}
      >
        {visitKind?.beforeExamDescription && (
          <BeforeExamDescription description={visitKind.beforeExamDescription} />
        )}
        {isRepresentativeOffered && (
          <RepresentativeForm
            control={form.control}
            ageGroup={ageGroup}
            birthDate={record?.birthDate}
          />
        )}
        <VisitInfoHeader
          doctor={doctor}
          clientName={toFullName(patient)}
          clientPhotoUrl={record?.photoUrl}
          specialization={doctor.specializationInfo}
          date={timeSlot ?? date}
          withTime={!!timeSlot}
          isVisitOnline={visitKind?.isOnline}
          visitKindName={visitKind?.name}
          price={appInfo?.showVisitPrice && timeSlot ? visitKind?.price : undefined}
          onDoctorPress={() =>
            navigation.push('Doctor', {doctorId: doctor.id, clinicId: doctor.clinicId})
          }
        />
        {appInfo?.showAddVisitComment && <ReasonForm form={form} />}
      </KeyboardAwareScroll>
      <SubmitPanel onMeasure={setPanelHeight}>
        <GradientButton
          disabled={isLoading || isChecking}
          isLoading={isLoading || isChecking}
          onPress={() => run(form.handleSubmit(askForAdmission, scrollToError))}
        >
          {submitButtonText}
        </GradientButton>
        {visitKind?.description && <AboutService description={visitKind.description} />}
      </SubmitPanel>
      <CustomCheckDialog {...dialogProps} />
    </View>
  )
}
