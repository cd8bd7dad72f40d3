/** Listing types in the listing data. Filters have codes of their own. */
export const ListingTypeCodes = {
  Sale: 'SALE',
  Rent: 'RENT',
  /** Code for rent on the listings' web pages. */
  RentUi: 'RENT_UI',
  Room: 'ROOM',
  /** Rent with an option to buy, in Thailand. */
  Opt: 'OPT'
} as const
