import { gql, type TypedDocumentNode } from '@apollo/client'
import type { FoundEnquirer, Lead, LeadListing } from './Lead'

// Use strings instead of fragments, because fragments need the names of the service's GraphQL types, which aren't
// known.
const listingFields = `
  id
  formattedTitle
  channel { text code }
  status { text code }
  salePrice { currencyCode fixed }
  rentPrice { currencyCode fixed }
  bedroom { text }
  bathroom { text }
  landArea { measurementUnit { code } text value }
  location {
    formattedAddress
    level1 { text }
    level2 { text }
    level3 { text }
    level4 { text }
    level5 { text }
    postalCode { text }
  }
`

const leadFields = `
  id
  createdDate
  updatedDate
  sources
  type
  isCrossListingActive
  targetUserLegacyIdSbo
  enquirer { email mobile whatsappUsername name }
  isRead
  insights {
    searchingSince
    recentAgentContacts
    qualityType
    histories { source timestamp }
    preferences { listing { priceDesc locationDesc propertyTypeDesc configurationDesc } }
  }
  intentType
  listingDetail { ${listingFields} description images { url } }
`

/** Fields for the details screen, which shows more than the list. */
const detailFields = `
  ${leadFields}
  marketplace
  isVerified
  insights { leadRole }
  listingDetail { propertyType { text } builtUp { measurementUnit { code } text value } }
`

type LeadDetailsQuery = TypedDocumentNode<{ leadV2?: Lead | null }, { id: string }>

export const leadDetailsQueries: Record<'plain' | 'withPreviewLink', LeadDetailsQuery> = {
  plain: gql`
    query leadDetail($id: ID!) {
      leadV2(id: $id) { ${detailFields} }
    }
  `,
  withPreviewLink: gql`
    query leadDetail($id: ID!) {
      leadV2(id: $id) { ${detailFields} listingPreviewLink }
    }
  `
}

export const LEAD_DETAILS_QUERY = (hasPreviewLink: boolean): LeadDetailsQuery =>
  leadDetailsQueries[hasPreviewLink ? 'withPreviewLink' : 'plain']

export interface LeadPagination {
  /** Missing on the last page. */
  nextPageToken?: string | null
  page?: string | null
  limit?: number | null
  total?: number | null
}

/** Filters for a list of leads. */
export interface LeadListVariables {
  listingId?: string
  consumerEmail?: string
  consumerMobileHash?: string
  source?: string
  leadQuality?: string
  role?: string
  leadType?: string
  unread?: string
}

export const LEAD_LIST_QUERY: TypedDocumentNode<
  { leadListV2?: { data?: Lead[] | null; pagination?: LeadPagination | null } | null },
  LeadListVariables & { page?: string; limit?: number }
> = gql`
  query leadList(
    $listingId: String
    $consumerEmail: String
    $source: String
    $leadQuality: String
    $role: String
    $leadType: String
    $startDate: String
    $endDate: String
    $unread: String
    $page: String
    $limit: Int
    $offset: Int
    $consumerMobileHash: String
  ) {
    leadListV2(
      listingId: $listingId
      consumerEmail: $consumerEmail
      source: $source
      leadQuality: $leadQuality
      role: $role
      leadType: $leadType
      startDate: $startDate
      endDate: $endDate
      unread: $unread
      page: $page
      limit: $limit
      offset: $offset
      consumerMobileHash: $consumerMobileHash
    ) {
      data { ${leadFields} }
      pagination { nextPageToken page limit total }
    }
  }
`

export const READ_LEAD_MUTATION: TypedDocumentNode<
  { readLeadV2?: { isLeadListMarked?: boolean | null } | null },
  { input: { leadList: string[] } }
> = gql`
  mutation readLead($input: ReadLeadV2Input!) {
    readLeadV2(input: $input) { isLeadListMarked }
  }
`

export interface LeadSearchResult {
  enquirers?: FoundEnquirer[] | null
  listingDetails?: LeadListing[] | null
}

export const LEAD_SEARCH_QUERY: TypedDocumentNode<{ leadSearchV2?: LeadSearchResult | null }, { freeText: string }> =
  gql`
  query leadSearch($freeText: String) {
    leadSearchV2(freeText: $freeText) {
      enquirers { email name mobile mobileHash }
      listingDetails {
        ${listingFields}
        agentId
        propertyType { text }
        builtUp { measurementUnit { code } text value }
      }
    }
  }
`
