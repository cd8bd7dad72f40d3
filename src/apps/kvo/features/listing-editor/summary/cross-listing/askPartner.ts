import { agentPartnerGraphqlUrl } from '../../../../base/addresses/serviceUrls'
import { NetworkService } from '../../../../base/network/NetworkService'

interface Answer<T> {
  data?: T | null
  errors?: readonly { message?: string }[]
}

/** Sends a document to the service that lists properties on Sembrio, too. */
export async function askPartner<T>(locale: string, query: string, variables?: object): Promise<T> {
  const address = agentPartnerGraphqlUrl(locale) ?? ''
  const { data, errors } = await NetworkService.graphqlService<Answer<T>>(address, { data: { query, variables } })
  if (!data) throw new Error(errors?.[0]?.message ?? 'The answer holds no data')
  return data
}
