import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

interface Answer {
  listings?: {
    data?: Listing[] | null
    pagination?: { total?: number | null; nextPageToken?: string | null } | null
    summary?: { isRequiredLocationUpdate?: boolean | null } | null
    totalPerStatus?: { statusCode: number; total: number }[] | null
  } | null
}

interface Variables {
  statusCode: number
  page?: string | null
  limit?: number
}

/** The agent's listings of one status, the newest first. */
export const LISTINGS_QUERY: TypedDocumentNode<Answer, Variables> = gql`
  query listingsQuery($statusCode: Int, $page: String, $limit: Int) {
    listings(statusCode: $statusCode, page: $page, limit: $limit) {
      data {
        ...AnalyticsFragment
        ...ListingStateFragment
        location { postalCode }
        propertyCategoryType { code }
        saleableArea
        grossArea
        grossAreaMeasurement { code }
        config { createdVersion }
        images { id path url width height isKVOMedia }
        requestorListingPermission {
          canPublishListing
          canOfflineListing
          canDeleteListing
          canDuplicateListing
          canEditListing
          canUpgradeListing
          canReAdvertiseListing
          canExtendListing
        }
      }
      pagination { total nextPageToken }
      summary { isRequiredLocationUpdate }
      totalPerStatus { statusCode total }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
