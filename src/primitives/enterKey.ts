/** The phone's key closes the keyboard: fields may follow that the user hasn't seen yet. */
export const isEnterSubmitting: boolean = false
