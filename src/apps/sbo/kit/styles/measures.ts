/** Of the search bars over the listings and the leads. */
export const SEARCH_BAR_HEIGHT = 64
