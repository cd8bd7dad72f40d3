import { RestClient } from '../../../base/network/RestClient'

/** A separate client, so that a 401 from Lexmire doesn't sign the agent out of the app. */
const client = new RestClient()

/** Sends a GraphQL query with the agent's Lexmire token. Resolves to the response's data. */
export async function queryLexmire<T>(address: string, query: string, token?: string, variables?: object): Promise<T> {
  const headers = token ? { authorization: `Bearer ${token}` } : {}
  const { data } = await client.post<{ data?: T }>(address, { query, variables }, { headers, ignoreAuth: true })
  if (!data.data) throw new Error('The response from Lexmire contains no data')
  return data.data
}
