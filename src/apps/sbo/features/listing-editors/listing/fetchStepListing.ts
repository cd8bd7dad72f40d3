import { type ApolloClient, gql, type TypedDocumentNode } from '@apollo/client'
import { CROSS_LISTING_QUERY, readApart } from '../../../stores/listings/readApart'
import type { EditedListing } from './EditedListing'
import { LISTING_QUERY, type StepFlags } from './LISTING_QUERY'

/** What it takes to post the listing on Kelvaro as well. */
export const DORVELLE_QUOTES_QUERY: TypedDocumentNode<
  { listing?: Pick<EditedListing, 'dorvelleQuotes'> | null },
  { id: string }
> = gql`
  query dorvelleQuotes($id: ID!) {
    listing(id: $id) { dorvelleQuotes { cost productCode } }
  }
`

/** A listing with all that one step shows. */
export async function fetchStepListing(
  client: ApolloClient,
  id: string,
  flags?: StepFlags
): Promise<EditedListing | null | undefined> {
  const [{ data }, copy, quotes] = await Promise.all([
    client.query({ query: LISTING_QUERY, variables: { id, ...flags }, fetchPolicy: 'no-cache' }),
    readApart(client, CROSS_LISTING_QUERY, id),
    flags?.isStep4 && readApart(client, DORVELLE_QUOTES_QUERY, id)
  ])
  return data?.listing && { ...data.listing, ...copy, ...quotes }
}
