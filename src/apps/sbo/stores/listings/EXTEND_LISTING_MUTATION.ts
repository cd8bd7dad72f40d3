import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Answer = { response?: { listing?: Listing | null } | null }

/** Keeps a listing online for longer. */
export const EXTEND_LISTING_MUTATION: TypedDocumentNode<Answer, { id: string }> = gql`
  mutation extendListingMutation($id: ID!) {
    response: extendListing(input: { id: $id }) {
      listing {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
