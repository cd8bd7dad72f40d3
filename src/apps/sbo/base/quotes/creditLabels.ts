/** Returns the type of credits that pay for featured listings. With `isCreditFlattening`, that is always ad credits. */
export const getFeaturedOrAdCreditLabel = (isCreditFlattening?: boolean | null): string =>
  isCreditFlattening ? 'Ad' : 'Featured'

export const getListingOrAdCreditLabel = (isCreditFlattening?: boolean | null): string =>
  isCreditFlattening ? 'Ad' : 'Listing'
