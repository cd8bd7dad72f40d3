import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

/** Loads the tiers available for a listing, and everything else that the upgrade screens need. */
export const LISTING_UPGRADE_QUERY: TypedDocumentNode<{ listing?: Listing | null }, { id: string }> = gql`
  query listingUpgrade($id: ID!) {
    listing(id: $id) {
      ...AnalyticsFragment
      ...ListingStateFragment
      ...ListingQuotesFragment
      propertyCategoryType { code }
      nextRotationDate
      images { id }
      config { createdVersion }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
  ${listingFragments.quotes}
`
