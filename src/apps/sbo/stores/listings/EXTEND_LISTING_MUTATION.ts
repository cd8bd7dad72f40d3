import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Answer = { response?: { listing?: Listing | null } | null }

/** Keeps a listing online for longer. */
export const EXTEND_LISTING_MUTATION: TypedDocumentNode<Answer, { input: { id: string } }> = gql`
  mutation extendListingMutation($input: ListingInput!) {
    response: extendListing(input: $input) {
      listing {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
