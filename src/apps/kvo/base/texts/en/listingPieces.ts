/** What cards of listings and their ad products are drawn with. */
export const listingPieces = {}
