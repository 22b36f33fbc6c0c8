/*
 * Holds the English texts for a patient's visits and what surrounds them: visit lists and details,
 * invoices and payment, calling a doctor home, questionnaires and app feedback. The object is
 * constant data typed by its Russian counterpart, so both languages answer to the same key paths.
 * Some entries are fragments or templates, which must still read correctly once they are joined or
 * filled in.
 */
import type {visits as ru} from '../ru/visits'

export const visits: typeof ru = {
  VisitsList: {
    tabs: {
      future: 'Upcoming',
      past: 'Past',
    },
    pay: 'Pay',
    orderNotPaid: "The visit hasn't been paid for",
    passedTime: 'In process {{time}}',
  },
  VisitInfo: {
    cancelledVisit: 'The visit is cancelled',
    openChat: 'Open chat',
    cancel: 'Cancel the appointment',
    cancelConfirmTitle: 'Cancel the appointment?',
    faster: 'An earlier time is available',
    came: 'I came in',
    cameHelp: 'Hold the button for 3 seconds',
    cameSuccess: 'Your arrival has been passed to the doctor, await a call',
    tellDoctor: {
      text1: 'To notify the doctor of your arrival, hold the button',
      text2: '“I came in”',
      text3: 'for 3 seconds',
    },
  },
  VisitInfoHeader: {
    cabinet: 'Room',
    cabinetNumber: 'Room number',
    ageGroup: 'Age group',
    consultationDate: 'Date',
    consultationPrice: 'Price',
  },
  Invoices: {
    title: 'Payment and bills',
    all: 'All',
    unpaid: 'Unpaid',
    history: 'History of operations',
    unpaidBills: 'Unpaid bills',
    emptyListText: 'Invoices not found',
    scoreTitle: 'Bill',
    status: 'Status',
    paid: 'Paid',
    notPaid: 'Not paid',
    cancelled: 'cancelled',
    payAction: 'Pay',
    payBill: 'Pay bill',
    paymentTitle: 'Payment',
    paymentWebTitle: 'Choose your payment method',
    postPaymentTitle: 'Completion of payment',
  },
  InvoiceCreate: {
    text: 'Please wait. We are about to create an invoice for payment.',
    errors: {
      timeout: 'Timeout expired',
    },
  },
  CallDoctorHome: {
    title: 'Call doctor home',
    stepTitle: {
      patient: 'Check the data',
      form: 'Fill the form',
      dms: 'Insurance',
    },
    address: 'Address',
    ageGroup: 'Adult/Child',
    reasons: 'Symptoms and complaints',
    comment: 'Comment',
    policyExpired: 'The policy has expired',
    field: {
      covid: 'Positive test for COVID-19',
      covidPositive: 'Positive test for COVID-19',
      covidNegative: 'Negative test for COVID-19',
      city: 'City',
      street: 'Street',
      house: 'House',
      apartment: 'Apartment',
      floor: 'Floor',
      entrance: 'Entrance',
      intercom: 'Intercom',
      dmsName: 'Insurance company name',
      dmsNumber: 'Insurance policy number',
      dmsEndDate: 'Insurance end date',
    },
  },
  CallDoctorHomeSuccess: {
    title: 'Thank you, please wait for a call',
  },
  Questionnaire: {
    routeName: 'Questionnaire',
    emptyData: 'Missing connection data',
    success: 'The questionnaire was successfully sent',
  },
  LeaveReview: {
    title: 'Leave a review of the app',
    form: {
      receiveReply: 'I want to get a reply',
      review: {
        label: 'Your review',
        placeholder: 'Tell us what you like and what we could improve',
      },
    },
  },
  LeaveReviewSuccess: {
    text: 'Thank you for your feedback!',
  },
}
