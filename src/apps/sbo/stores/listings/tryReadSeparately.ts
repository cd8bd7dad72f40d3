import { type ApolloClient, gql, type OperationVariables, type TypedDocumentNode } from '@apollo/client'
import { bestEffort } from '@core/network/bestEffort'
import type { Listing } from './Listing'

type QueryArguments<Data, Variables> = [
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  /** "all" keeps the data of a partially failed response. */
  errorPolicy?: 'all'
]

/**
 * Queries fields that only some services support. They need a query of their own, because the service rejects queries
 * with unknown fields.
 */
export function querySeparately<Data, Variables extends OperationVariables>(
  ...[client, query, variables, errorPolicy]: QueryArguments<Data, Variables>
): Promise<ApolloClient.QueryResult<Data>> {
  const context = { queryDeduplication: false, isSeparate: true }
  const options = { query, variables, fetchPolicy: 'no-cache', context, errorPolicy }
  return client.query(options as ApolloClient.QueryOptions<Data, Variables>)
}

/** Queries fields that only some services support. Resolves to undefined after a failure or a short timeout. */
export const tryQuerySeparately = async <Data, Variables extends OperationVariables>(
  ...queryArguments: QueryArguments<Data, Variables>
): Promise<Data | undefined> => (await bestEffort(querySeparately(...queryArguments)))?.data

type SeparateQuery<T> = TypedDocumentNode<{ listing?: T | null }, { id: string }>

export const STATUS_DATE_QUERY: SeparateQuery<Pick<Listing, 'statusDate'>> = gql`
  query statusDate($id: ID!) { listing(id: $id) { statusDate } }
`
export const CROSS_LISTING_QUERY: SeparateQuery<Pick<Listing, 'isCrossListingActive'>> = gql`
  query crossListing($id: ID!) { listing(id: $id) { isCrossListingActive } }
`

/** Queries fields of a listing that only some services support. Resolves to an empty object if there is no response. */
export const tryReadSeparately = async <T extends object>(
  client: ApolloClient,
  query: SeparateQuery<T>,
  id: string
): Promise<Partial<T>> => (await tryQuerySeparately(client, query, { id }))?.listing ?? {}
