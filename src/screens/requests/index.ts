export {CallDoctorHomeScreen} from './doctorCall/CallDoctorHomeScreen'
export {CallDoctorHomeSuccessScreen} from './doctorCall/CallDoctorHomeSuccessScreen'
export {LeaveReviewScreen} from './LeaveReviewScreen'
export {QuestionnaireScreen} from './questionnaire/QuestionnaireScreen'
