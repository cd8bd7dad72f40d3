/** Search criteria for the agent's listings. Missing and `null` values are ignored. */
export interface ListingsSearch {
  statusCode: number
  page?: string | null
  limit?: number
  /** 1 for newest first, 2 for oldest first. */
  sortByCode?: number

  channelCode?: number | null
  isAuction?: boolean | null
  propertyCategoryTypeCode?: number | null
  propertyTypeCode?: number | null
  unitTypeCode?: number | null
  listingProductCode?: number | null
  organisationId?: number | null
  listerId?: number | null
  /** Only finds listings in which the agent given by `listerId` has this role. */
  listingListerType?: 'primary' | 'secondary' | null
  /** True finds only good-quality listings, false only the others. */
  quality?: boolean | null
  fromPrice?: number | null
  toPrice?: number | null
  isAutoUpgrade?: boolean | null

  searchText?: string | null
  /** Place IDs for the older screens. The newer screens use the `NanoId` fields below. */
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
