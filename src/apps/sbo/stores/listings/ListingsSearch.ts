/** The listings that the agent wants to see. What is missing or `null` narrows nothing. */
export interface ListingsSearch {
  statusCode: number
  page?: string | null
  limit?: number
  /** 1 for the newest first, 2 for the oldest. */
  sortByCode?: number

  channelCode?: number | null
  isAuction?: boolean | null
  propertyCategoryTypeCode?: number | null
  propertyTypeCode?: number | null
  unitTypeCode?: number | null
  listingProductCode?: number | null
  organisationId?: number | null
  listerId?: number | null
  /** What the agent of `listerId` is for the listing. */
  listingListerType?: 'primary' | 'secondary' | null
  /** Whether it is a listing of good quality. */
  quality?: boolean | null
  fromPrice?: number | null
  toPrice?: number | null
  isAutoUpgrade?: boolean | null

  searchText?: string | null
  /** The older screens know places by these ids, the newer ones by the ones below. */
  locationLevel1?: string | null
  locationLevel2?: string | null
  locationLevel3?: string | null
  locationLevel5?: string | null
  locationLevel1NanoId?: string | null
  locationLevel2NanoId?: string | null
  locationLevel3NanoId?: string | null
  locationLevel5NanoId?: string | null
  locationLevel1Text?: string | null
  locationLevel2Text?: string | null
  locationLevel3Text?: string | null
  locationLevel5Text?: string | null
}
