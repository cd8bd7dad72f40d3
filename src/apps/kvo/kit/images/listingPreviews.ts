// How buyers see a listing.

export const SGListingRegularDesktop: number = require('./pictures/sgListingRegularDesktop.svg')
export const promotedListingPreviewDesktop: number = require('./pictures/promotedListingPreviewDesktop.svg')
export const promotedListingPreviewMobile: number = require('./pictures/promotedListingPreviewMobile.svg')
