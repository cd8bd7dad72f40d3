import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

/** Loads the fields of a listing that show whether an action was carried out. */
export const LISTING_STATE_QUERY: TypedDocumentNode<{ listing?: Listing | null }, { id: string }> = gql`
  query listingState($id: ID!) {
    listing(id: $id) {
      ...AnalyticsFragment
      ...ListingStateFragment
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
