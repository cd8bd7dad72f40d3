import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Answer = { response?: { listing?: Listing | null } | null }

/** Brings a listing back to the top. */
export const READVERTISE_LISTING_MUTATION: TypedDocumentNode<Answer, { id: string }> = gql`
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
