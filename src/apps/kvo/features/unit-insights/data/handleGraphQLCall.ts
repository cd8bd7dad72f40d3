import { NotDoneError } from '@core/network/errors'
import { tsotAPIServiceURL } from '../../../base/addresses/serviceUrls'
import type { Locale } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'

interface GraphQLRequest {
  query: string
  variables: object
  headers?: Record<string, string>
}

interface GraphQLError {
  message?: string
  /** Path to the field that failed. */
  path?: string[]
}

/** Sends a GraphQL query to the transaction service. Throws if the response lacks a requested field. */
export async function handleGraphQLCall<T extends object>(
  { query, variables, headers }: GraphQLRequest,
  locale: Locale
): Promise<T> {
  const { data, errors } = await NetworkService.graphqlService<{ data?: T; errors?: GraphQLError[] }>(
    `${tsotAPIServiceURL(locale)}/v2/graphql`,
    { data: { query, variables }, headers }
  )
  if (!data) throw new NotDoneError(errors?.[0]?.message ?? 'The transaction service returned no data')
  // Throw if a requested field is missing because of an error, even if the response contains other data.
  const failure = errors?.find(({ path: [field] = [] }) => field !== undefined && !(field in data))
  if (failure) throw new Error(failure.message)
  return data
}
