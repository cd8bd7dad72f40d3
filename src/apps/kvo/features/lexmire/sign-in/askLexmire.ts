import { RestClient } from '../../../base/network/RestClient'

/** Of its own: what Lexmire refuses says nothing about the agent's sign-in to the app. */
const client = new RestClient()

/** Sends a document in the name that Lexmire knows the agent by, and gives the answer's data. */
export async function askLexmire<T>(address: string, query: string, token?: string, variables?: object): Promise<T> {
  const headers = token ? { authorization: `Bearer ${token}` } : {}
  const { data } = await client.post<{ data?: T }>(address, { query, variables }, { headers, ignoreAuth: true })
  if (!data.data) throw new Error('Lexmire has answered without data')
  return data.data
}
