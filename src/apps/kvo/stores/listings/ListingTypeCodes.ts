/** Listing types in the listing data. Filters have codes of their own. */
export const ListingTypeCodes = {
  Sale: 'SALE',
  Rent: 'RENT',
  /** Used on the listings’ web pages. */
  RentUi: 'RENT_UI',
  /** A room for rent. */
  Room: 'ROOM',
  /** Rent with an option to buy, in Thailand. */
  Opt: 'OPT'
} as const
