import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { PublishQuotes } from '../../base/quotes/QuotesHelper'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

export interface PublishInput {
  id: string
  quotes: PublishQuotes
  isAutoUpgrade?: boolean
  /** Also on Kelvaro. */
  isPostCrossListing?: boolean
}

type Answer = { response?: { listings?: Listing[] | null } | null }

/** Puts a draft online, or an expired listing anew. */
export const PUBLISH_LISTING_MUTATION: TypedDocumentNode<Answer, { input: PublishInput }> = gql`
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
