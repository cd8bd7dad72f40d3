import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Data = { response?: { listing?: Listing | null } | null }

/** Copies a listing into a new draft, and returns the draft. */
export const DUPLICATED_LISTING_MUTATION: TypedDocumentNode<Data, { id: string }> = gql`
  mutation duplicateListingMutation($id: ID!) {
    response: duplicateListing(input: { id: $id }) {
      listing {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
