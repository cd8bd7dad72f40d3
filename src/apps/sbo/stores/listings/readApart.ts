import { type ApolloClient, gql, type OperationVariables, type TypedDocumentNode } from '@apollo/client'
import { soon } from '@core/network/soon'
import type { Listing } from './Listing'

type Question<Answer, Variables> = [
  client: ApolloClient,
  query: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
  /** With "all", an answer counts also where parts of it could not be read. */
  errorPolicy?: 'all'
]

/** What only some services know. One unknown name refuses a whole document, so each has its own. */
export function queryApart<Answer, Variables extends OperationVariables>(
  ...[client, query, variables, errorPolicy]: Question<Answer, Variables>
): Promise<ApolloClient.QueryResult<Answer>> {
  const context = { queryDeduplication: false, isApart: true }
  const options = { query, variables, fetchPolicy: 'no-cache', context, errorPolicy }
  return client.query(options as ApolloClient.QueryOptions<Answer, Variables>)
}

/** The same; nothing when the service does not know it, or does not answer soon. */
export const askApart = async <Answer, Variables extends OperationVariables>(
  ...question: Question<Answer, Variables>
): Promise<Answer | undefined> => (await soon(queryApart(...question)))?.data

type ApartQuery<T> = TypedDocumentNode<{ listing?: T | null }, { id: string }>

export const STATUS_DATE_QUERY: ApartQuery<Pick<Listing, 'statusDate'>> = gql`
  query statusDate($id: ID!) { listing(id: $id) { statusDate } }
`
export const CROSS_LISTING_QUERY: ApartQuery<Pick<Listing, 'isCrossListingActive'>> = gql`
  query crossListing($id: ID!) { listing(id: $id) { isCrossListingActive } }
`

/** The same of one listing. */
export const readApart = async <T extends object>(
  client: ApolloClient,
  query: ApartQuery<T>,
  id: string
): Promise<Partial<T>> => (await askApart(client, query, { id }))?.listing ?? {}
