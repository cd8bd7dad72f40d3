import { type ApolloClient, gql, type TypedDocumentNode } from '@apollo/client'
import { referenceData } from '../../../base/codes/referenceData'
import { commonFragments } from '../../../base/graphql/commonFragments'
import type { Listing } from '../../../stores/listings/Listing'
import { listingFragments } from '../../../stores/listings/listingFragments'
import type { ListingCost } from './getExtendQuote'

interface Credits {
  type: string
  statuses?: { available?: number | null } | null
}

export interface CostResponse {
  listings?: Listing[] | null
  quotes?: ListingCost[] | null
  inventory?: { provisionedBy?: { provisioned?: Credits[] | null }[] | null }[] | null
}

type Ids = readonly string[]
type Query = TypedDocumentNode<Record<`listing${number}`, Listing | null> & CostResponse, Record<string, string>>

const nameOf = (_: string, index: number) => `$id${index}`

/**
 * Returns the part of a query that loads the listings. Each listing needs a field with its own alias, because the
 * `listing` field returns only one.
 */
const listingsOf = (ids: Ids, fields: string) =>
  ids.map((id, index) => `listing${index}: listing(id: ${nameOf(id, index)}) { ${fields} }`).join('\n')
const declared = (ids: Ids) => ids.map((id, index) => `${nameOf(id, index)}: ID!`).join(' ')

const costFields = 'id listingProduct { code } extension { isWithinMigrationGracePeriod isMigrationUpdateRequired }'
const balance =
  'inventory(isActive: true, version: 2) { provisionedBy { provisioned { type statuses { available } } } }'

/** Queries for the cost of an action, and the balances. */
export const summaryQueries = {
  readvertise: (ids: Ids): Query => gql`
    query reAdvertiseSummary(${declared(ids)}) {
      ${listingsOf(ids, costFields)}
      quotes: reAdvertiseQuotes(listingIds: [${ids.map(nameOf).join(' ')}]) { listingId cost }
      ${balance}
    }
  `,
  extend: (ids: Ids): Query => gql`
    query extendSummary(${declared(ids)}) {
      ${listingsOf(ids, `${costFields} upgrade { productCode cost }`)}
      ${balance}
    }
  `,
  upgrade: (ids: Ids): Query => gql`
    query upgradeSummary(${declared(ids)}) {
      ${listingsOf(ids, '...AnalyticsFragment ...ListingStateFragment ...ListingQuotesFragment location { postalCode }')}
    }
    ${commonFragments.analytics.fragment}
    ${listingFragments.state}
    ${listingFragments.quotes}
  `
}

/** Returns the cost of extending a listing, which is the price of the standard tier. */
const extensionOf = ({ id, upgrade }: Listing): ListingCost[] => {
  const cost = upgrade?.find(({ productCode }) => productCode === referenceData.productCodes.standard)?.cost
  return typeof cost === 'number' ? [{ listingId: id, cost }] : []
}

export async function fetchCosts(
  client: ApolloClient,
  action: keyof typeof summaryQueries,
  ids: Ids
): Promise<CostResponse & { listings: Listing[] }> {
  const variables = Object.fromEntries(ids.map((id, index) => [`id${index}`, id]))
  const { data } = await client.query({ query: summaryQueries[action](ids), variables, fetchPolicy: 'no-cache' })
  const listings = ids.flatMap((_, index) => data?.[`listing${index}`] ?? [])
  return { ...data, listings, quotes: action === 'extend' ? listings.flatMap(extensionOf) : data?.quotes }
}
