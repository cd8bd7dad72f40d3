/** With credit flattening there are only ad credits. */
export const getFeaturedOrAdCreditLabel = (isCreditFlattening?: boolean | null): string =>
  isCreditFlattening ? 'Ad' : 'Featured'

export const getListingOrAdCreditLabel = (isCreditFlattening?: boolean | null): string =>
  isCreditFlattening ? 'Ad' : 'Listing'
