// Previews of a listing as buyers see it.

export const SGListingRegularDesktop: number = require('./pictures/sgListingRegularDesktop.svg')
/**
 * Export and file names match here except for `SGListingRegularDesktop`, whose file starts with a
 * lower-case `sg`. Keep the exact case in paths, since some file systems tell the two apart.
 */
export const promotedListingPreviewDesktop: number = require('./pictures/promotedListingPreviewDesktop.svg')
export const promotedListingPreviewMobile: number = require('./pictures/promotedListingPreviewMobile.svg')
export const spotlightDesktop: number = require('./pictures/spotlightDesktop.svg')
/**
 * The narrow variants end in `Phone`, but the promoted listing's ends in `Mobile`, so a name can't
 * be derived from a common suffix.
 */
export const spotlightPhone: number = require('./pictures/spotlightPhone.svg')
export const zephraDesktop: number = require('./pictures/zephraDesktop.svg')
export const zephraPhone: number = require('./pictures/zephraPhone.svg')
export const regularPhone: number = require('./pictures/regularPhone.svg')

// Illustrations of the benefits of ad products.

export const bannerFirst: number = require('./pictures/bannerFirst.svg')
export const bannerPhoto: number = require('./pictures/bannerPhoto.svg')
export const bannerSeen: number = require('./pictures/bannerSeen.svg')
