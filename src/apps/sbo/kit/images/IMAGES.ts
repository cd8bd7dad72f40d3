const landing: number = require('./pictures/landing.svg')
const brandingLogo: number = require('./pictures/brandingLogo.svg')

/** The market's own pictures. The logo is 139 by 34, the others are 4 by 3. */
export const IMAGES = { brandingLogo, landing, forceUpdateBackground: landing }
