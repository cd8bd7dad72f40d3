// Images for empty states and errors.

export const DataNotFound: number = require('./pictures/dataNotFound.svg')
/**
 * React Native's bundler turns each `require` of a picture into a number that an image takes as
 * its `source`. The path must be a literal string, because it is resolved while bundling; one put
 * together at run time can't be found.
 */
export const GenericError: number = require('./pictures/genericError.svg')
export const NoLeads: number = require('./pictures/noLeads.svg')
export const NoResults: number = require('./pictures/noResults.svg')
export const emptyReview: number = require('./pictures/emptyReview.svg')
export const emptyState: number = require('./pictures/emptyState.svg')
export const somethingWrong: number = require('./pictures/somethingWrong.svg')
export const noListingImage: number = require('./pictures/noListingImage.svg')
export const noCondo: number = require('./pictures/noCondo.svg')
export const noHDBFound: number = require('./pictures/noHDBFound.svg')
export const noLandFound: number = require('./pictures/noLandFound.svg')
