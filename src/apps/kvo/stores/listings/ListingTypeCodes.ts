/** As the listing's record has them; filters have their own. */
export const ListingTypeCodes = {
  Sale: 'SALE',
  Rent: 'RENT',
  /** In the listings’ pages on the web. */
  RentUi: 'RENT_UI',
  /** A room for rent. */
  Room: 'ROOM',
  /** In Thailand: for rent, with an option to buy. */
  Opt: 'OPT'
} as const
