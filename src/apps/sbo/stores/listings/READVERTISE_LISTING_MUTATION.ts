import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Data = { response?: { listing?: Listing | null } | null }

/** Moves a listing back to the top of the search results. */
export const READVERTISE_LISTING_MUTATION: TypedDocumentNode<Data, { id: string }> = gql`
  mutation reAdvertiseListingMutation($id: ID!) {
    response: reAdvertiseListing(input: { id: $id }) {
      listing {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
