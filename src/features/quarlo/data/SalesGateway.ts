import { transient } from '@core/container/container'
import { QuarloApi } from '@service/quarlo/QuarloApi'
import type { MarketShare, MonthPrice, SalesFilter, SalesPage, Suggestion } from './records'

const insightsPath = 'v1/unified-search/graphql'
const transactionsPath = 'v2/graphql'

/** Loads data about sold homes. Each method returns the GraphQL field of the same name. */
@transient(QuarloApi)
export class SalesGateway {
  constructor(private api: QuarloApi) {}

  async medianPrice(filter: SalesFilter) {
    const query = `query medianPrice($filter: SalesFilter!) {
      medianPrice(filter: $filter) { month medianPrice sales }
    }`
    return (await this.api.graphql<{ medianPrice: MonthPrice[] }>(insightsPath, query, { filter })).medianPrice ?? []
  }

  async marketShare(filter: SalesFilter, limit: number) {
    const query = `query marketShare($filter: SalesFilter!, $limit: Int!) {
      marketShare(filter: $filter, limit: $limit) { area sales projects { projectId name sales } }
    }`
    const response = await this.api.graphql<{ marketShare?: Partial<MarketShare> }>(insightsPath, query, {
      filter,
      limit
    })
    return { sales: 0, projects: [], ...response.marketShare }
  }

  async saleSuggestions(text: string, limit: number) {
    const query = `query saleSuggestions($text: String!, $limit: Int!) {
      saleSuggestions(text: $text, limit: $limit) { objectType objectId name description kind }
    }`
    return (
      (await this.api.graphql<{ saleSuggestions: Suggestion[] }>(transactionsPath, query, { text, limit }))
        .saleSuggestions ?? []
    )
  }

  async transactions(filter: SalesFilter, page: number, limit: number) {
    const query = `query transactions($filter: SalesFilter!, $page: Int!, $limit: Int!) {
      transactions(filter: $filter, page: $page, limit: $limit) {
        total items { id date projectName floor area price }
      }
    }`
    const variables = { filter, page, limit }
    const response = await this.api.graphql<{ transactions?: Partial<SalesPage> }>(transactionsPath, query, variables)
    return { total: 0, items: [], ...response.transactions }
  }
}
