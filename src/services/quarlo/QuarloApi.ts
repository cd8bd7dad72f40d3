import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { quarloClientId } from './QuarloApiModule'

interface GraphqlResponse<T> {
  data: T
  errors?: { message: string }[]
}

@transient(quarloClientId)
export class QuarloApi {
  constructor(private client: HttpClient) {}

  /** Sends a GraphQL query. Errors also come with status 200, so this throws the first message in `errors`. */
  async graphql<T>(path: string, query: string, variables: Record<string, unknown>): Promise<T> {
    const { data, errors } = await this.client.post<GraphqlResponse<T>>(path, { json: { query, variables } })
    if (errors?.[0]) throw new Error(errors[0].message)
    return data
  }
}
