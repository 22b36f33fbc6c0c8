import type {medcard as ru} from '../ru/medcard'

export const medcard: typeof ru = {
  MedCard: {
    emptyScreen: {
      makeAppointmentButton: 'Make appointment button',
      text: 'Text',
      title: 'Title',
    },
    notCreated: {
      button: {
        default: 'Find your nearest branch',
        phone: 'Call',
      },
      step1: {
        default:
          'To gain access to an electronic medical record, a personal visit to a clinic branch is required.',
        phone:
          'To access your medical records—the results of examinations and consultations—you need to activate the app.',
      },
      step2: {
        default:
          'Please contact the clinic staff at the reception with an identification document.',
        phone:
          'Please call us from the phone number you provided when signing the contract with the clinic.',
      },
      step3: {
        default: 'After contacting the clinic, a history of consultations will appear',
        phone: 'You can also activate the application at the reception when you visit the clinic.',
      },
      title: 'Title',
      subTitle: 'Sub title',
      text: 'Text',
    },
    review: {
      addReview: 'Add review',
      addReviewBtn: 'Add review btn',
      reviewed: 'Reviewed',
    },
  },
  MMK: {
    noRecords: 'No records',
  },
  RecordInfo: {
    date: 'Date',
    description: 'Description',
    type: 'Type',
  },
  Directions: {
    filterAnswered: 'Filter answered',
    routeName: 'Route name',
  },
  DirectionInfo: {
    answered: 'Answered',
    appointed: 'Appointed',
    beginDate: 'Begin date',
    cant_add_visit: 'It is currently not possible to register.',
    goToVisit: 'Go to visit',
    no_available_planning: 'There are no schedules for this area.',
    overdue: 'The direction has expired',
    routeName: 'Route name',
    validUntil: 'Valid until',
  },
  Assignments: {
    addAssignment: 'Add assignment',
    appointed: 'Appointed',
    days: 'Days',
    emptyJournal: {
      description: 'Description',
      title: 'Title',
    },
    listGroups: {
      current: 'Current',
      future: 'Future',
      past: 'Past',
    },
    routeName: 'Route name',
    viewTypes: {
      doctor: 'Doctor',
      journal: 'Journal',
      list: 'List',
      my: 'My',
    },
  },
  AssignmentDetails: {
    details: {
      foodLink: 'Food link',
      medicament: 'Medicament',
      schedule: 'Schedule',
      scheme: 'Scheme',
      takingForm: 'Taking form',
      timesDay: 'Times day',
    },
    routeName: 'Route name',
  },
  AssignmentForm: {
    admissionForm: 'Admission form',
    calendar: 'Calendar',
    dosage: 'Dosage',
    eatingPicker: {
      after: 'After',
      before: 'Before',
      during: 'During',
      label: 'Label',
    },
    medication: 'Medication',
    routeName: 'Route name',
  },
  IntakesMarkForm: {
    buttons: {
      intake: 'Intake',
      postpone: 'Postpone',
      skip: 'Skip',
    },
    confirm: 'Confirm',
    intakeNow: 'Intake now',
    routeName: 'Route name',
  },
}
