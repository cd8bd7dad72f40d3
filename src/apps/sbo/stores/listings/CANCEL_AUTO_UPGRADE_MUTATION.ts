import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Answer = { cancelAutoUpgrade?: { listing?: Listing | null } | null }

/** Lets a tier end when its time is over. */
export const CANCEL_AUTO_UPGRADE_MUTATION: TypedDocumentNode<Answer, { id: string }> = gql`
  mutation cancelAutoUpgradeMutation($id: ID!) {
    cancelAutoUpgrade(input: { id: $id }) {
      listing {
        ...AnalyticsFragment
        ...ListingStateFragment
      }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
`
