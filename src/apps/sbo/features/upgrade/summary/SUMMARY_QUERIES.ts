import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../../base/graphql/commonFragments'
import type { Listing } from '../../../stores/listings/Listing'
import { listingFragments } from '../../../stores/listings/listingFragments'
import type { ListingCost } from './getExtendQuote'

interface Credits {
  type: string
  statuses?: { available?: number | null } | null
}

export interface CostAnswer {
  listings?: Listing[] | null
  quotes?: ListingCost[] | null
  inventory?: { provisionedBy?: { provisioned?: Credits[] | null }[] | null }[] | null
}

interface Variables {
  ids: readonly string[]
}

const parts = gql`
  fragment CostListingFragment on Listing {
    id
    listingProduct { code }
    extension { isWithinMigrationGracePeriod isMigrationUpdateRequired }
  }
  fragment BalanceFragment on Inventory {
    provisionedBy {
      provisioned { type statuses { available } }
    }
  }
`

const readvertise: TypedDocumentNode<CostAnswer, Variables> = gql`
  query reAdvertiseSummary($ids: [ID!]!) {
    listings: listingsByIds(ids: $ids) { ...CostListingFragment }
    quotes: reAdvertiseQuotes(listingIds: $ids) { listingId cost }
    inventory(isActive: true, version: 2) { ...BalanceFragment }
  }
  ${parts}
`

const extend: TypedDocumentNode<CostAnswer, Variables> = gql`
  query extendSummary($ids: [ID!]!) {
    listings: listingsByIds(ids: $ids) { ...CostListingFragment }
    quotes: extendQuotes(listingIds: $ids) { listingId cost }
    inventory(isActive: true, version: 2) { ...BalanceFragment }
  }
  ${parts}
`

const upgrade: TypedDocumentNode<{ listings?: Listing[] | null }, Variables> = gql`
  query upgradeSummary($ids: [ID!]!) {
    listings: listingsByIds(ids: $ids) {
      ...AnalyticsFragment
      ...ListingStateFragment
      ...ListingQuotesFragment
      location { postalCode }
    }
  }
  ${commonFragments.analytics.fragment}
  ${listingFragments.state}
  ${listingFragments.quotes}
`

/** What will be taken for listings, and from what. `parts` are theirs. */
export const SUMMARY_QUERIES = { parts, readvertise, extend, upgrade }
