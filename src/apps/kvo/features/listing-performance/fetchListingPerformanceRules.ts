import { asyncStore } from '@platform/storage/asyncStore'
import { listingBrasmereApi } from '../../base/addresses/serviceUrls'
import { logFailure } from '../../base/logging/logFailure'
import { NetworkService } from '../../base/network/NetworkService'
import { LISTING_RULES } from './constants'
import type { ListingPerformanceInsightsService } from './ListingPerformanceInsightsService'
import { listingPath } from './listingPath'

/** Returns the service's validation rules for listings. Cached on the phone after the first request. */
export async function fetchListingPerformanceRules(this: ListingPerformanceInsightsService): Promise<unknown> {
  try {
    const stored = await asyncStore.getItem(LISTING_RULES)
    if (stored) return JSON.parse(stored)
    const { rules } = await NetworkService.get<{ rules: unknown }>(
      listingPath('rules', this.agentId),
      null,
      null,
      listingBrasmereApi(this.appStateStore.locale)
    )
    await asyncStore.setItem(LISTING_RULES, JSON.stringify(rules))
    return rules
  } catch (error) {
    logFailure('Error while fetching listing rules', error)
    return []
  }
}
