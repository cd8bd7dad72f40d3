/** Height of the search bars above the listings and the leads. */
export const SEARCH_BAR_HEIGHT = 64
