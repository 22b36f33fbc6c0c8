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
export {BeforeExamDescription} from './confirm/BeforeExamDescription'
export {ConfirmVisitScreen} from './confirm/ConfirmVisitScreen'
export {VisitInfoHeader} from './confirm/VisitInfoHeader'
export {VisitCancelledScreen} from './results/VisitCancelledScreen'
export {VisitOrReviewResult} from './results/VisitOrReviewResult'
export {VisitSuccessScreen} from './results/VisitSuccessScreen'
export * from './rules/visitRules'
