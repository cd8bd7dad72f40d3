// Backgrounds and icons for messages on cards.

export const orangeTextBalloon: number = require('./pictures/orangeTextBalloon.svg')
/**
 * The balloons are separate pictures, so a caller picks a colour by choosing the constant.
 */
export const tealTextBalloon: number = require('./pictures/tealTextBalloon.svg')
export const whiteTextBalloon: number = require('./pictures/whiteTextBalloon.svg')
export const notificationDelete: number = require('./pictures/notificationDelete.svg')
export const notificationRead: number = require('./pictures/notificationRead.svg')
export const pencil: number = require('./pictures/pencil.svg')
/**
 * Spelt in lower case throughout, unlike `thumbsUpBanner` and the icon `ThumbsUp`. That icon is a
 * component, while this is an asset number.
 */
export const thumbsup: number = require('./pictures/thumbsup.svg')
export const thumbsUpBanner: number = require('./pictures/thumbsUpBanner.svg')
export const buyAdCreditLogo: number = require('./pictures/buyAdCreditLogo.svg')
