import { MatchType } from '../model/leadEnums'

export interface ListingSuggestion {
  listingId: number | string
  localizedTitle?: string
  typeCode?: string
  statusCode?: string
  location?: { fullAddress?: string; districtText?: string; postalCode?: string }
  sizes?: { floorArea?: { text?: string }[]; landArea?: { text?: string }[] }
  price?: { pretty?: string }
  property?: { name?: string }
}

export interface EnquirerSuggestion {
  consumerName?: string
  consumerEmail?: string
  consumerMobile?: string
  consumerUmstid?: string
  consumerMobileHash?: string
}

export type Suggestion = ListingSuggestion | EnquirerSuggestion

/** The selected listing or enquirer to which the list of leads is limited. */
export interface SearchOptions {
  matchType: MatchType
  tabIndex: number
  selectedListing: ListingSuggestion | null
  selectedEnquirer: EnquirerSuggestion | null
  selectedTitle: string
  /** Number of leads found. */
  count: number
}

export const initialSearchOptions: SearchOptions = {
  matchType: MatchType.Listing,
  tabIndex: 0,
  selectedListing: null,
  selectedEnquirer: null,
  selectedTitle: '',
  count: 0
}

/** Search types in the order of the tabs. */
export const matchTypes: readonly MatchType[] = [MatchType.Listing, MatchType.Enquirer]

export const titleOfListing = ({ localizedTitle, property, listingId }: ListingSuggestion): string =>
  localizedTitle || property?.name || String(listingId)

export const titleOfEnquirer = ({ consumerName, consumerEmail, consumerMobile }: EnquirerSuggestion): string =>
  consumerName || consumerEmail || consumerMobile || ''
