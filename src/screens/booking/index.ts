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
export * from './rules/visitRules'
