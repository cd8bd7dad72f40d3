import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Data = { response?: { listing?: Listing | null } | null }

/** Extends the time that a listing is online. */
export const EXTEND_LISTING_MUTATION: TypedDocumentNode<Data, { id: string }> = gql`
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
