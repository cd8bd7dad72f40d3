import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import type { ListingsSearch } from './ListingsSearch'
import { listingFragments } from './listingFragments'

export interface ListingsAnswer {
  listings?: {
    data?: Listing[] | null
    pagination?: { total?: number | null; nextPageToken?: string | null } | null
    summary?: { isRequiredLocationUpdate?: boolean | null } | null
    totalPerStatus?: { statusCode: number; total: number }[] | null
  } | null
}

/** The agent's listings of one status, with how many there are of each. */
export const LISTINGS_QUERY: TypedDocumentNode<ListingsAnswer, ListingsSearch> = gql`
  query listingsQuery(
    $statusCode: Int
    $page: String
    $limit: Int
    $sortByCode: Int
    $channelCode: Int
    $isAuction: Boolean
    $propertyCategoryTypeCode: Int
    $propertyTypeCode: Int
    $unitTypeCode: Int
    $listingProductCode: Int
    $organisationId: Int
    $listerId: Int
    $listingListerType: String
    $quality: Boolean
    $fromPrice: Float
    $toPrice: Float
    $isAutoUpgrade: Boolean
    $searchText: String
    $locationLevel1: String
    $locationLevel2: String
    $locationLevel3: String
    $locationLevel5: String
    $locationLevel1NanoId: String
    $locationLevel2NanoId: String
    $locationLevel3NanoId: String
    $locationLevel5NanoId: String
    $locationLevel1Text: String
    $locationLevel2Text: String
    $locationLevel3Text: String
    $locationLevel5Text: String
  ) {
    listings(
      statusCode: $statusCode
      page: $page
      limit: $limit
      sortByCode: $sortByCode
      channelCode: $channelCode
      isAuction: $isAuction
      propertyCategoryTypeCode: $propertyCategoryTypeCode
      propertyTypeCode: $propertyTypeCode
      unitTypeCode: $unitTypeCode
      listingProductCode: $listingProductCode
      organisationId: $organisationId
      listerId: $listerId
      listingListerType: $listingListerType
      quality: $quality
      fromPrice: $fromPrice
      toPrice: $toPrice
      isAutoUpgrade: $isAutoUpgrade
      searchText: $searchText
      locationLevel1: $locationLevel1
      locationLevel2: $locationLevel2
      locationLevel3: $locationLevel3
      locationLevel5: $locationLevel5
      locationLevel1NanoId: $locationLevel1NanoId
      locationLevel2NanoId: $locationLevel2NanoId
      locationLevel3NanoId: $locationLevel3NanoId
      locationLevel5NanoId: $locationLevel5NanoId
      locationLevel1Text: $locationLevel1Text
      locationLevel2Text: $locationLevel2Text
      locationLevel3Text: $locationLevel3Text
      locationLevel5Text: $locationLevel5Text
    ) {
      data {
        ...AnalyticsFragment
        ...ListingStateFragment
        ...ListingPermissionsFragment
        ...ListingQuotesFragment
        location { postalCode }
        propertyCategoryType { code }
        saleableArea
        grossArea
        grossAreaMeasurement { code }
        config { createdVersion }
        isCrossListingActive
        images { id path url width height isKVOMedia }
      }
      pagination { total nextPageToken }
      summary { isRequiredLocationUpdate }
      totalPerStatus { statusCode total }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
  ${listingFragments.permissions}
  ${listingFragments.quotes}
`
