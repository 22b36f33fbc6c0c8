/** On a page Enter sends the form, from any of its fields. */
export const isEnterSubmitting: boolean = true
