import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { useLatestRequest } from '../../../base/requests/latestRequest'
import { DEGRADE_LISTING_QUERY } from '../../../stores/listings/DEGRADE_LISTING_QUERY'
import type { Listing } from '../../../stores/listings/Listing'

const none: readonly Listing[] = []

interface Inputs {
  statusCode: number
  /** Number of listings that have the status `statusCode`. Undefined until it has loaded. */
  total?: number | null
  onExpired: () => void
}

/**
 * Loads degraded listings, which rank last in the search results. Only loads those with a single status: the first
 * selected status that has any listings.
 */
export function useDegradedListings({ statusCode, total, onExpired }: Inputs) {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [searchVariables, setSearchVariables] = useState<{ statusCode: number; limit: number }>()
  const [degradedListings, setDegradedListings] = useState(none)
  if (!searchVariables && total) setSearchVariables({ statusCode, limit: total })

  const verifyDegradeListing = useEffectEvent(async () => {
    if (!searchVariables) return
    try {
      const request = client.query({
        query: DEGRADE_LISTING_QUERY,
        variables: searchVariables,
        fetchPolicy: 'no-cache'
      })
      setDegradedListings((await ifLatest(request)).data?.listings?.data ?? none)
    } catch (reason) {
      if (VerifyAccountExpired(reason)) onExpired()
    }
  })
  useEffect(() => {
    if (searchVariables) void verifyDegradeListing()
  }, [searchVariables])
  return {
    degradedListings: searchVariables?.statusCode === statusCode ? degradedListings : none,
    verifyDegradeListing
  }
}
