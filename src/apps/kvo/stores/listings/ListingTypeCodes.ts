/** As the listing's record has them; filters have their own. */
export const ListingTypeCodes = { Sale: 'SALE', Rent: 'RENT' } as const
export type ListingTypeCode = (typeof ListingTypeCodes)[keyof typeof ListingTypeCodes]
