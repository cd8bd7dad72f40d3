import { agentPartnerGraphqlUrl } from '../../../../base/addresses/serviceUrls'
import { NetworkService } from '../../../../base/network/NetworkService'

interface Answer<T> {
  data?: T | null
  errors?: readonly { message?: string }[]
}

/** Sends a GraphQL request to the service that copies listings to Sembrio. */
export async function askPartner<T>(locale: string, query: string, variables?: object): Promise<T> {
  const address = agentPartnerGraphqlUrl(locale) ?? ''
  const { data, errors } = await NetworkService.graphqlService<Answer<T>>(address, { data: { query, variables } })
  if (!data) throw new Error(errors?.[0]?.message ?? 'The answer holds no data')
  return data
}
