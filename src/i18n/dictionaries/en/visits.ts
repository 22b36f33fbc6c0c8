import type {visits as ru} from '../ru/visits'

export const visits: typeof ru = {
  VisitsList: {
    orderNotPaid: 'Order not paid',
    passedTime: 'In process {{time}}',
    pay: 'Pay',
    tabs: {
      future: 'Future',
      past: 'Past',
    },
  },
  VisitInfo: {
    came: 'Came',
    cameHelp: 'Hold the button for 3 seconds',
    cameSuccess: 'Your arrival has been passed to the doctor, await a call',
    cancel: 'Cancel',
    cancelConfirmTitle: 'Cancel confirm title',
    cancelledVisit: 'Cancelled visit',
    faster: 'Faster',
    openChat: 'Open chat',
    tellDoctor: {
      text1: 'To notify the doctor of your arrival, hold the button',
      text2: '“I came in”',
      text3: 'for 3 seconds',
    },
  },
  VisitInfoHeader: {
    ageGroup: 'Age group',
    cabinet: 'Cabinet',
    cabinetNumber: 'Cabinet number',
    consultationDate: 'Consultation date',
    consultationPrice: 'Consultation price',
  },
  Invoices: {
    all: 'All',
    cancelled: 'Cancelled',
    emptyListText: 'Empty list text',
    history: 'History',
    notPaid: 'Not paid',
    paid: 'Paid',
    payAction: 'Pay action',
    payBill: 'Pay bill',
    paymentTitle: 'Payment title',
    paymentWebTitle: 'Payment web title',
    postPaymentTitle: 'Post payment title',
    scoreTitle: 'Score title',
    status: 'Status',
    title: 'Title',
    unpaid: 'Unpaid',
    unpaidBills: 'Unpaid bills',
  },
  InvoiceCreate: {
    errors: {
      timeout: 'Timeout expired',
    },
    text: 'Please wait. We are about to create an invoice for payment.',
  },
  CallDoctorHome: {
    address: 'Address',
    ageGroup: 'Age group',
    comment: 'Comment',
    field: {
      apartment: 'Apartment',
      city: 'City',
      covid: 'Covid',
      covidNegative: 'Covid negative',
      covidPositive: 'Covid positive',
      dmsEndDate: 'Dms end date',
      dmsName: 'Dms name',
      dmsNumber: 'Dms number',
      entrance: 'Entrance',
      floor: 'Floor',
      house: 'House',
      intercom: 'Intercom',
      street: 'Street',
    },
    policyExpired: 'Policy expired',
    reasons: 'Reasons',
    stepTitle: {
      dms: 'Dms',
      form: 'Form',
      patient: 'Patient',
    },
    title: 'Title',
  },
  CallDoctorHomeSuccess: {
    title: 'Thank you, please wait for a call',
  },
  Questionnaire: {
    emptyData: 'Missing connection data',
    routeName: 'Route name',
    success: 'The questionnaire was successfully sent',
  },
  LeaveReview: {
    form: {
      receiveReply: 'Receive reply',
      review: {
        label: 'Label',
        placeholder: 'Placeholder',
      },
    },
    title: 'Title',
  },
  LeaveReviewSuccess: {
    text: 'Text',
  },
}
