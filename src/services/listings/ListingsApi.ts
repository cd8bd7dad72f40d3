import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import type { RuleStep } from './applyStep'
import { listingsClientId } from './ListingsModule'

export interface HeadlineRule {
  ruleName: string
  steps?: RuleStep[]
}

export interface ListingRules {
  /** Rules for the fields, by property type and listing type, such as "CONDO__SALE". */
  rules?: Record<string, { fields?: Record<string, Record<string, unknown>> }>
  additionalRules?: { headline?: HeadlineRule[]; headline_th?: HeadlineRule[] }
}

@singleton(listingsClientId)
export class ListingsApi {
  constructor(private client: HttpClient) {}

  getListingsRules(): Promise<ListingRules> {
    return this.client.get('v5/listings/rules')
  }
}
