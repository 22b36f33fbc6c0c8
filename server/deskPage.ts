/**
 * Returns the fixed text 'desk', whatever the state of the clinic.
 */
export const deskPage = () => 'desk'
