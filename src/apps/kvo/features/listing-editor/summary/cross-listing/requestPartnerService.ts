import { agentPartnerGraphqlUrl } from '../../../../base/addresses/serviceUrls'
import { NetworkService } from '../../../../base/network/NetworkService'

interface GraphqlResponse<T> {
  data?: T | null
  errors?: readonly { message?: string }[]
}

/** Sends a GraphQL request to the service that copies listings to Sembrio. */
export async function requestPartnerService<T>(locale: string, query: string, variables?: object): Promise<T> {
  const address = agentPartnerGraphqlUrl(locale) ?? ''
  const { data, errors } = await NetworkService.graphqlService<GraphqlResponse<T>>(address, {
    data: { query, variables }
  })
  if (!data) throw new Error(errors?.[0]?.message ?? 'The response contains no data')
  return data
}
