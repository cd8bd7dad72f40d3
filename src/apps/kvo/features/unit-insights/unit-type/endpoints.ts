export const SIMILAR_LISTINGS_ENDPOINT = '/listing-insights/find-similar-listings'
export const SEARCH_ENDPOINT = '/search'
