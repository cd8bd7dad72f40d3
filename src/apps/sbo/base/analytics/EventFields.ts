import type { LocalizedText } from '../formats/localize'

interface CodeAndLabel {
  code?: number | null
  description?: string | null
  label?: string | null
  /** What listings of leads have in the place of the others. */
  text?: string | null
}
interface Level {
  text?: LocalizedText | null
}

/** A listing as `commonFragments.analytics` selects it, or as a lead names it. */
export interface EventListing {
  id?: number | string | null
  channel?: CodeAndLabel | null
  propertyType?: CodeAndLabel | null
  status?: { code?: number | null } | null
  lister?: { id?: number | string | null } | null
  representationLister?: { id?: number | string | null } | null
  location?: {
    level1?: Level | null
    level2?: Level | null
    level3?: Level | null
    level5?: Level | null
    address?: LocalizedText | null
    formattedAddress?: string | null
  } | null
  salePrice?: { fixed?: number | null } | null
  rentPrice?: { fixed?: number | null } | null
  organisationId?: number | string | null
  listingProduct?: CodeAndLabel | null
}

/** What the agent looks for among their listings. */
export interface EventSearch {
  searchQuery?: string | null
  searchPageNumber?: number | null
  searchSortBy?: string | null
  searchFiltersChannel?: number | string | null
  searchFiltersPropertyType?: number | null
  searchFiltersTier?: number | string | null
  searchFiltersUnitType?: number | string | null
  searchFiltersFromPrice?: number | string | null
  searchFiltersToPrice?: number | string | null
  searchLocationLevel1?: string | null
  searchLocationLevel2?: string | null
  searchLocationLevel3?: string | null
  searchLocationLevel5?: string | null
  searchListingStatus?: number | string | null
  searchAutoUpgradeAutomation?: unknown
}

/** What the agent looks for among their leads. */
export interface EventLeadFilter {
  formattedTitle?: string | null
  selectedListing?: { formattedTitle?: string | null } | null
  selectedEnquirer?: { name?: string | null; email?: string | null } | null
  leadQuality?: unknown
  leadType?: unknown
  startDate?: string | number | null
  endDate?: string | number | null
}

export interface EventEnquirer {
  name?: string | null
  mobile?: string | null
  email?: string | null
}

export interface EventLead {
  sources?: string[] | null
  updatedDate?: string | number | null
  enquirer?: EventEnquirer | null
  listingDetail?: (EventListing & { bedroom?: CodeAndLabel | null; bathroom?: CodeAndLabel | null }) | null
  insights?: {
    qualityType?: string | null
    recentAgentContacts?: number | null
    searchingSince?: string | null
    preferences?: { listing?: { priceDesc?: string | null } | null }[] | null
  } | null
}

/** A tier that the agent can choose for a listing. */
export interface UpgradeOption {
  productCode: number
  title: string
  selected?: boolean | null
}

/** All that an event may tell; each member becomes several keys. */
export interface EventFields {
  eventCategory?: string
  eventAction?: string
  eventLabel?: string
  eventSource?: string
  listing?: EventListing | null
  leadQuality?: string | null
  search?: EventSearch
  leadFilterSearch?: EventLeadFilter
  /** Sent as they are. */
  credit?: Record<string, unknown>
  creditReporting?: Record<string, unknown>
  enquirer?: EventEnquirer | null
  leadDetails?: EventLead | null
}
