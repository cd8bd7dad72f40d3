const landing: number = require('./pictures/landing.svg')
const brandingLogo: number = require('./pictures/brandingLogo.svg')

/** The market's images. The logo is 139 by 34, the others have an aspect ratio of 4:3. */
export const IMAGES = { brandingLogo, landing, forceUpdateBackground: landing }
