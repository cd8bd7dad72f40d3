import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { PublishQuotes } from '../../base/quotes/QuotesHelper'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

export interface PublishInput {
  id: string
  quotes: PublishQuotes
  isAutoUpgrade?: boolean
  /** Whether to publish on Kelvaro, too. */
  isPostCrossListing?: boolean
}

type Data = { response?: { listings?: Listing[] | null } | null }

/** Publishes a draft, or republishes an expired listing. */
export const PUBLISH_LISTING_MUTATION: TypedDocumentNode<Data, { input: PublishInput }> = gql`
  mutation publishListingMutation($input: PublishListingInput!) {
    response: publishListing(input: $input) {
      listings {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
