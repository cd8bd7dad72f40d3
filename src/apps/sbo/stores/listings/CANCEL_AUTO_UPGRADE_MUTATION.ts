import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../base/graphql/commonFragments'
import type { Listing } from './Listing'
import { listingFragments } from './listingFragments'

type Data = { cancelAutoUpgrade?: { listing?: Listing | null } | null }

/** Turns off the automatic renewal of a listing's tier. */
export const CANCEL_AUTO_UPGRADE_MUTATION: TypedDocumentNode<Data, { id: string }> = gql`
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
