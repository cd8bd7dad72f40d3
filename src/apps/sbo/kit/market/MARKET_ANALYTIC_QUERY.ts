import { gql, type TypedDocumentNode } from '@apollo/client'

export interface MarketResponse {
  maSRP?: { pageRange?: { tier?: string | null; pageStartBuffered?: number | null }[] | null } | null
  maSummary?: {
    startDate?: string | null
    endDate?: string | null
    featuredMultiplier?: number | null
    premiumMultiplier?: number | null
  } | null
  listingPosition?: { inSearchRange?: boolean | null; position?: number | null } | null
}

interface Variables {
  listingId: string
  locationLevel1Text?: string | null
  locationLevel2Text?: string | null
  channelCode: number
  propertyCategoryTypeCode: number
  locationLevel2Id?: string | null
}

type MarketQuery = TypedDocumentNode<MarketResponse, Variables>

/** Loads the page of the district's search results on which each tier starts, and this listing's position. */
const searchPages: MarketQuery = gql`
  query marketAnalyticQuery(
    $listingId: ID!
    $locationLevel1Text: String
    $locationLevel2Text: String
    $channelCode: Int!
    $propertyCategoryTypeCode: Int!
  ) {
    maSRP(
      locationLevel1Text: $locationLevel1Text
      locationLevel2Text: $locationLevel2Text
      channelCode: $channelCode
      propertyCategoryTypeCode: $propertyCategoryTypeCode
    ) {
      pageRange { tier pageStartBuffered }
    }
    listingPosition(listingId: $listingId, channelCode: $channelCode) {
      inSearchRange
      position
    }
  }
`

/** Like `searchPages`, but also loads how many more impressions each tier gets. */
const withImpressions: MarketQuery = gql`
  query marketAnalyticQuery(
    $listingId: ID!
    $locationLevel2Id: ID!
    $locationLevel1Text: String
    $locationLevel2Text: String
    $channelCode: Int!
    $propertyCategoryTypeCode: Int!
  ) {
    maSRP(
      locationLevel1Text: $locationLevel1Text
      locationLevel2Text: $locationLevel2Text
      channelCode: $channelCode
      propertyCategoryTypeCode: $propertyCategoryTypeCode
    ) {
      pageRange { tier pageStartBuffered }
    }
    maSummary(
      locationLevel2Id: $locationLevel2Id
      channelCode: $channelCode
      propertyCategoryTypeCode: $propertyCategoryTypeCode
    ) {
      startDate
      endDate
      featuredMultiplier
      premiumMultiplier
    }
    listingPosition(listingId: $listingId, channelCode: $channelCode) {
      inSearchRange
      position
    }
  }
`

export const MARKET_ANALYTIC_QUERY = { searchPages, withImpressions }
