/*
 * Supplies the English texts for the medical card: its records, the directions to other doctors,
 * the prescribed medicines and the marks a patient leaves when taking them. What the keys call an
 * assignment is a prescription in the English texts, here and in the notifications dictionary
 * alike, so a new wording has to change in both.
 */
import type {medcard as ru} from '../ru/medcard'

/**
 * The steps and the button of notCreated tell two different stories. With `default` the patient
 * goes to a branch with a document, and the button finds the nearest one; with `phone` the patient
 * calls from the number in the contract, and the button says "Call". Mixing the two would give
 * advice that its button doesn't carry out, so edit each set as a whole. "Done" names the past
 * group of the list, while the mark with the key Done reads "Taken": the first is about a course,
 * the second about a dose. `days` is a bare plural without a number or other forms, so it doesn't
 * suit a count of 1.
 */
export const medcard: typeof ru = {
  MedCard: {
    notCreated: {
      title: 'Medical card',
      subTitle: 'Your card has not been created yet',
      text: 'Visit a clinic branch with an identification document, and your history of consultations will appear here.',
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
      button: {
        default: 'Find your nearest branch',
        phone: 'Call',
      },
    },
    emptyScreen: {
      title: 'Your medical card is ready',
      text: 'The results of your first visit will appear here',
      makeAppointmentButton: 'Make an appointment',
    },
    review: {
      addReview: 'Rate the visit',
      addReviewBtn: 'Rate',
      reviewed: 'You have rated the visit',
    },
  },
  MMK: {
    noRecords: 'No records found',
  },
  RecordInfo: {
    type: 'Record type',
    date: 'Date',
    description: 'Description',
  },
  Directions: {
    routeName: 'Directions',
    filterAnswered: 'Show answered directions',
  },
  DirectionInfo: {
    routeName: 'Direction',
    appointed: 'Doctor',
    beginDate: 'Direction at',
    validUntil: 'Valid until',
    answered: 'You have an appointment with a referral',
    goToVisit: 'Go to detail visit info',
    cant_add_visit: 'It is currently not possible to register.',
    no_available_planning: 'There are no schedules for this area.',
    overdue: 'The direction has expired',
  },
  Assignments: {
    routeName: 'Prescriptions',
    viewTypes: {
      journal: 'Journal',
      list: 'List',
      my: 'Only mine',
      doctor: 'By doctor',
    },
    listGroups: {
      current: 'Current',
      future: 'Future',
      past: 'Done',
    },
    appointed: 'Appointed by',
    days: 'days',
    marks: {
      Done: 'Taken',
      Postponed: 'Postponed',
      Skipped: 'Skipped',
    },
    emptyJournal: {
      title: 'No prescriptions',
      description: 'Medicines prescribed by your doctor or added by you will appear here',
    },
    addAssignment: 'Add prescription',
  },
  AssignmentDetails: {
    routeName: 'Prescription',
    details: {
      scheme: 'Scheme',
      medicament: 'Medicine',
      takingForm: 'Drug form',
      foodLink: 'Meal',
      timesDay: 'Times per day',
      schedule: 'Schedule',
    },
  },
  AssignmentForm: {
    routeName: 'New prescription',
    medication: 'Medicine',
    admissionForm: 'Drug form',
    dosage: 'Dosage',
    eatingPicker: {
      label: 'Meal',
      before: 'Before meal',
      during: 'During meals',
      after: 'After meal',
    },
    calendar: 'Schedule',
  },
  IntakesMarkForm: {
    routeName: 'Taking medicines',
    intakeNow: 'accept now',
    buttons: {
      intake: 'Accept',
      postpone: 'Postpone',
      skip: 'Skip',
    },
    confirm: 'Confirm',
  },
}
