import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

export interface UpgradeInput {
  id: string
  /** Nothing for what costs nothing. */
  quoteIds?: string[]
  isAutoUpgrade?: boolean
}

type Answer = { response?: { listing?: Listing | null } | null }

/** A tier for a listing that is online or offline, or back online in the tier that it has. */
export const UPGRADE_LISTING_MUTATION: TypedDocumentNode<Answer, { input: UpgradeInput }> = gql`
  mutation upgradeListingMutation($input: UpgradeListingInput!) {
    response: upgradeListing(input: $input) {
      listing {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
