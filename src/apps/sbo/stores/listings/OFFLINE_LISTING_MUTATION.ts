import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Data = { response?: { listing?: Listing | null } | null }

export const OFFLINE_LISTING_MUTATION: TypedDocumentNode<Data, { id: string }> = gql`
  mutation offlineListingMutation($id: ID!) {
    response: offlineListing(input: { id: $id }) {
      listing {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
