import { BaseMapper, eventPayLoadOf, type MappedListing } from '../../base/analytics/mappers/BaseMapper'
import { idAsText } from '../../base/contexts/useLocalize'
import type { ListingAdProducts } from './getIsPaidRepost'
import {
  getListingPerformanceCTA,
  getListingPerformanceRecomendation,
  getListingPerformanceStatus
} from './performanceTexts'

/** A listing's performance, and the suggestions for the agent. */
export interface PerformanceRecord {
  fact?: { views?: { status?: string | null } | null } | null
  suggestions?: readonly { action: string }[] | null
}

/**
 * Maps a listing's performance to analytics event properties. Without `formatMessage`, they contain text IDs instead of
 * the texts that the agent sees.
 */
export class PerformanceAnalyticMapper extends BaseMapper<MappedListing & ListingAdProducts> {
  map({ fact, suggestions }: PerformanceRecord) {
    const { listing, agentId, formatMessage = idAsText } = this
    const action = suggestions?.[0]?.action ?? ''
    const { charges, products } = listing ?? {}
    const properties = {
      Status: getListingPerformanceStatus(fact?.views?.status, formatMessage),
      PropertySubType: listing?.property?.typeGroup ?? undefined,
      Message: getListingPerformanceRecomendation(action, charges, products, formatMessage),
      CTA: getListingPerformanceCTA(action, charges, products, formatMessage),
      ListingID: listing?.id,
      AgentID: agentId === undefined ? undefined : String(agentId)
    }
    return { ...this.listingBasePayload, ...eventPayLoadOf(properties) }
  }
}
