import { useApolloClient } from '@apollo/client/react'
import { useCallback } from 'react'
import { useScreenData } from '../../../base/requests/useScreenData'
import type { Listing } from '../../../stores/listings/Listing'
import { useUser } from '../../../stores/user/useUser'
import type { SummaryParams } from './SummaryParams'
import { fetchCosts } from './summaryQueries'
import { groupedCostSummary, isUpgrade, type Summary, upgradeSummary } from './upgradeSummary'

export interface LoadedSummary {
  listings: Listing[]
  summary: Summary
}

/** Loads the cost of the action that the agent has to confirm. */
export function useSummary(params: SummaryParams) {
  const client = useApolloClient()
  const { isCreditFlattening, isUnifiedAdProductAppEnabled } = useUser().user?.featureToggle ?? {}
  const load = useCallback(async (): Promise<LoadedSummary> => {
    const { listings, listingId, listingIds, upgradeDuration = 0, isExtendListing = false } = params
    if (isUpgrade(params)) {
      const { listings: found } = await fetchCosts(client, 'upgrade', listingIds ?? [])
      return { listings: found, summary: upgradeSummary(found, upgradeDuration, isCreditFlattening) }
    }
    const ids = listings?.map(({ id }) => id) ?? (listingId ? [listingId] : [])
    const costs = await fetchCosts(client, isExtendListing ? 'extend' : 'readvertise', ids)
    const hasPrice = (id: string) => costs.quotes?.some(({ listingId }) => String(listingId) === id)
    if (!ids.every(hasPrice)) throw new Error('A listing has no price')
    const toggles = { isCreditFlattening, isUnifiedAdProductAppEnabled }
    return { listings: costs.listings, summary: groupedCostSummary(costs, isExtendListing, toggles) }
  }, [client, params, isCreditFlattening, isUnifiedAdProductAppEnabled])
  return { screenData: useScreenData(load), load }
}
