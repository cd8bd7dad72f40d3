import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { quarloClientId } from './QuarloApiModule'

interface GraphqlAnswer<T> {
  data: T
  errors?: { message: string }[]
}

@transient(quarloClientId)
export class QuarloApi {
  constructor(private client: HttpClient) {}

  /** Refusals have a successful status, so the message of the first one is thrown as an error. */
  async graphql<T>(path: string, query: string, variables: Record<string, unknown>): Promise<T> {
    const { data, errors } = await this.client.post<GraphqlAnswer<T>>(path, { json: { query, variables } })
    if (errors?.[0]) throw new Error(errors[0].message)
    return data
  }
}
