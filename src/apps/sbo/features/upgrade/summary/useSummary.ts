import { useApolloClient } from '@apollo/client/react'
import { useCallback } from 'react'
import { useAnswer } from '../../../base/requests/useAnswer'
import type { Listing } from '../../../stores/listings/Listing'
import { useUser } from '../../../stores/user/useUser'
import { SUMMARY_QUERIES } from './SUMMARY_QUERIES'
import type { SummaryParams } from './SummaryParams'
import { costSummary, isUpgrade, type Summary, upgradeSummary } from './summaryOf'

export interface Loaded {
  listings: Listing[]
  summary: Summary
}

/** Asks what the action will take. */
export function useSummary(params: SummaryParams) {
  const client = useApolloClient()
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const load = useCallback(async (): Promise<Loaded> => {
    const { listings, listingId, listingIds, upgradeDuration = 0, isExtendListing = false } = params
    const fetchPolicy = 'no-cache'
    if (isUpgrade(params)) {
      const { data } = await client.query({
        query: SUMMARY_QUERIES.upgrade,
        variables: { ids: listingIds ?? [] },
        fetchPolicy
      })
      const found = data?.listings ?? []
      return { listings: found, summary: upgradeSummary(found, upgradeDuration, isCreditFlattening) }
    }
    const ids = listings?.map(({ id }) => id) ?? (listingId ? [listingId] : [])
    const query = isExtendListing ? SUMMARY_QUERIES.extend : SUMMARY_QUERIES.readvertise
    const { data } = await client.query({ query, variables: { ids }, fetchPolicy })
    const hasPrice = (id: string) => data?.quotes?.some(({ listingId }) => String(listingId) === id)
    if (!ids.every(hasPrice)) throw new Error('A listing has no price')
    return { listings: data?.listings ?? [], summary: costSummary(data ?? {}, isExtendListing, isCreditFlattening) }
  }, [client, params, isCreditFlattening])
  return { answer: useAnswer(load), load }
}
