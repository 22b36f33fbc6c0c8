/*
 * Supplies the English texts for booking a visit: choosing a doctor, clinic or specialization,
 * picking a time, passing the notices before an appointment, confirming it and adding it to the
 * device's calendar. The shape comes from the Russian dictionary, so a new text has to be added
 * there too.
 */
import type {booking as ru} from '../ru/booking'

/**
 * The price text has the only placeholder here and names no currency, so {{value}} must arrive
 * with its sign: "$50" gives "Price: $50". A \n is a wanted line break: the default success text
 * puts "successfully!" on a second line, and ageMismatch leaves an empty line before its advice.
 * The two texts of emptySlots differ in what they offer: `text` suggests another date or a
 * request, while noVisitKinds leaves the request alone, and the one button label has to suit both.
 * "Favourite" is spelled the British way, as in the doctors dictionary.
 */
export const booking: typeof ru = {
  NewVisitMenu: {
    choices: {
      specs: 'Choose a specialization',
      doctors: 'Find a doctor by name',
      clinics: 'Choose a clinic',
      online: 'Online consultation without leaving home',
      favorite: 'Favourite doctors',
    },
  },
  Doctors: {
    searchInputPlaceholder: 'Search for a doctor',
    otherDoctors: 'Other doctors',
  },
  DoctorsFilter: {
    title: 'Filter',
    withTimeSlotsOnly: 'Only doctors with free slots',
    favoriteOnly: 'Favourites only',
    search: 'Search',
    reset: 'Reset',
  },
  DoctorSchedule: {
    selectVisitKinds: {
      title: 'Select the visit kind',
      selectButton: 'Select',
      price: 'Price: {{value}}',
    },
    emptySlots: {
      text: 'Unfortunately, the doctor has no available appointment slots for the selected date. Please select another date or leave us your contact information and we will call you back to offer other options.',
      noVisitKinds:
        'Appointment with a doctor is possible only through the operator. Leave us your contact details and we will call you back',
      button: 'Send a request',
    },
  },
  Schedule: {
    noTime: {
      forDate: 'There are no available doctors on the selected date',
      forSearch: 'No available doctor matches your search',
      forDoctor: 'The doctor has no schedule yet',
    },
  },
  VisitKinds: {
    routeName: 'Visit kinds',
  },
  CustomCheckDialog: {
    notification: {
      title: 'Please note',
      button: 'Got it',
    },
    readAndAccept: {
      title: 'Please note',
      confirmText: 'Agree',
      button: 'Accept and make an appointment',
    },
    forbidden: {
      title: "The appointment can't be made",
      button: 'Close',
    },
    ageMismatch:
      'Your profile does not fit the age category.\n\nYou can change your profile on the main screen by clicking on the avatar next to your last name at the top of the screen.',
  },
  ConfirmVisit: {
    reason: 'Reason for the visit',
    representative: 'I am a representative',
    aboutService: 'About the service',
    makeAppointment: 'Make an appointment',
    makeAppointmentRequestToEmail: 'Send a request',
    backFromError: 'Back to time select',
    PatientDoesNotFitAgeGroup: "This doctor doesn't see patients of this age",
  },
  VisitSuccess: {
    result: {
      default: 'The appointment is made\nsuccessfully!',
      withPayment: 'Consultation paid successfully!\nYou have an appointment.',
      guestRequest:
        'The application has been sent. To confirm the appointment, wait for the operator to call.',
      continueAppointment: 'Book another appointment',
      addCalendarEvent: 'Add to calendar',
      calendarAlertTitle: 'Calendar',
      addCalendarEventSuccess: 'Event is added to your calendar.',
      calendarNoCalendarError: 'No calendar found to add event.',
      calendarPermissionDenied: 'Permission to access the calendar is denied.',
    },
  },
}
