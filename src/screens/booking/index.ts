export {
  type AgeGroup,
  createAgeCustomCheck,
  toAgeGroup,
  validateBirthdayAgainstAgeGroup,
} from './admission/ageGroups'
export {
  CheckTypeEnum,
  CustomCheckDialog,
  type CustomCheckDialogProps,
} from './admission/CustomCheckDialog'
export {
  getIsCustomCheckRequired,
  useVisitCustomCheckDialog,
  type WantedVisit,
} from './admission/useVisitCustomCheckDialog'
export {MonthCalendarDialog} from './calendar/MonthCalendarDialog'
export {VisitCalendar} from './calendar/VisitCalendar'
export {BeforeExamDescription} from './confirm/BeforeExamDescription'
export {ConfirmVisitScreen} from './confirm/ConfirmVisitScreen'
export {VisitInfoHeader} from './confirm/VisitInfoHeader'
export {DoctorItem} from './doctors/DoctorItem'
export {DOCTORS_GET_COUNT, DoctorsList, getDoctorKey} from './doctors/DoctorsList'
export {DoctorsScreen} from './doctors/DoctorsScreen'
export {type DoctorsFilterState, initialDoctorsFilterState} from './doctors/doctorsFilter'
export {VisitCancelledScreen} from './results/VisitCancelledScreen'
export {VisitOrReviewResult} from './results/VisitOrReviewResult'
export {VisitSuccessScreen} from './results/VisitSuccessScreen'
export * from './rules/visitRules'
