import type { LocalizedText } from '../formats/localize'

interface CodeAndLabel {
  code?: number | null
  description?: string | null
  label?: string | null
  /** Display text. The listing of a lead has only this text, and neither `description` nor `label`. */
  text?: string | null
}
interface Level {
  text?: LocalizedText | null
}

/** A listing with the fields of `commonFragments.analytics`, or the listing of a lead. */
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

/** Search text and filters of the agent's list of listings. */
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

/** Event fields for the search text and filters of the lead inbox. */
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

/** Data of an analytics event. Nested objects are flattened before sending. */
export interface EventFields {
  eventCategory?: string
  eventAction?: string
  eventLabel?: string
  eventSource?: string
  listing?: EventListing | null
  leadQuality?: string | null
  search?: EventSearch
  leadFilterSearch?: EventLeadFilter
  /** `credit` and `creditReporting` contain event parameters, which are sent unchanged. */
  credit?: Record<string, unknown>
  creditReporting?: Record<string, unknown>
  enquirer?: EventEnquirer | null
  leadDetails?: EventLead | null
}
