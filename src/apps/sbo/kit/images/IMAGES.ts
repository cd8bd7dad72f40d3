const landing: number = require('./pictures/landing.svg')
const brandingLogo: number = require('./pictures/brandingLogo.svg')

/** Sembrio's images. The logo has an aspect ratio of 139:34, the others of 4:3. */
export const IMAGES = { brandingLogo, landing, forceUpdateBackground: landing }
