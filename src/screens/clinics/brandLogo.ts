/** Stands for a clinic that has no logo of its own. */
export const brandLogo = require('@brand/assets/img/logo.png')
