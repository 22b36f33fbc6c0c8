import type {booking as ru} from '../ru/booking'

export const booking: typeof ru = {
  NewVisitMenu: {
    choices: {
      clinics: 'Clinics',
      doctors: 'Doctors',
      favorite: 'Favorite',
      online: 'Online',
      specs: 'Specs',
    },
  },
  Doctors: {
    otherDoctors: 'Other doctors',
    searchInputPlaceholder: 'Search input placeholder',
  },
  DoctorsFilter: {
    favoriteOnly: 'Favorite only',
    reset: 'Reset',
    search: 'Search',
    withTimeSlotsOnly: 'With time slots only',
  },
  DoctorSchedule: {
    emptySlots: {
      button: 'Button',
      noVisitKinds:
        'Appointment with a doctor is possible only through the operator. Leave us your contact details and we will call you back',
      text: 'Unfortunately, the doctor has no available appointment slots for the selected date. Please select another date or leave us your contact information and we will call you back to offer other options.',
    },
    selectVisitKinds: {
      price: 'Price: {{value}}',
      selectButton: 'Select button',
      title: 'Title',
    },
  },
  Schedule: {
    noTime: {
      forDate: 'For date',
      forSearch: 'For search',
    },
  },
  VisitKinds: {
    routeName: 'Route name',
  },
  CustomCheckDialog: {
    ageMismatch:
      'Your profile does not fit the age category.\n\nYou can change your profile on the main screen by clicking on the avatar next to your last name at the top of the screen.',
    forbidden: {
      button: 'Button',
      title: 'Title',
    },
    notification: {
      button: 'Button',
      title: 'Title',
    },
    readAndAccept: {
      button: 'Button',
      confirmText: 'Confirm text',
      title: 'Title',
    },
  },
  ConfirmVisit: {
    aboutService: 'About service',
    backFromError: 'Back from error',
    makeAppointment: 'Make appointment',
    makeAppointmentRequestToEmail: 'Make appointment request to email',
    reason: 'Reason',
    representative: 'Representative',
    PatientDoesNotFitAgeGroup: 'Patient does not fit age group',
  },
  VisitSuccess: {
    result: {
      addCalendarEvent: 'Add calendar event',
      addCalendarEventSuccess: 'Event is added to your calendar.',
      calendarAlertTitle: 'Calendar alert title',
      calendarNoCalendarError: 'No calendar found to add event.',
      calendarPermissionDenied: 'Permission to access the calendar is denied.',
      continueAppointment: 'Continue appointment',
      default: 'The appointment is made\nsuccessfully!',
      guestRequest:
        'The application has been sent. To confirm the appointment, wait for the operator to call.',
      withPayment: 'Consultation paid successfully!\nYou have an appointment.',
    },
  },
}
