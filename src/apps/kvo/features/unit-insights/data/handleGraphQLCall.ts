import { tsotAPIServiceURL } from '../../../base/addresses/serviceUrls'
import type { Locale } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'

interface GraphQLRequest {
  query: string
  variables: object
  headers?: Record<string, string>
}

const usualHeaders = { 'Content-Type': 'application/json' }

/** Sends a document to the transaction service. One that the service could not answer fails, like any request. */
export async function handleGraphQLCall<T>(
  { query, variables, headers = usualHeaders }: GraphQLRequest,
  locale: Locale
): Promise<T> {
  const { data, errors } = await NetworkService.graphqlService<{ data?: T; errors?: { message?: string }[] }>(
    `${tsotAPIServiceURL(locale)}/v2/graphql`,
    { data: { query, variables }, headers }
  )
  if (!data) throw new Error(errors?.[0]?.message ?? 'The transaction service gave no data')
  return data
}
