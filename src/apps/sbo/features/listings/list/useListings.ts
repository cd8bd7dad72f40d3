import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { useNewest } from '../../../base/requests/newest'
import { LISTINGS_QUERY } from '../../../stores/listings/LISTINGS_QUERY'
import type { Listing } from '../../../stores/listings/Listing'

const PAGE_SIZE = 50

interface Rows {
  listings: readonly Listing[]
  /** Its pages are as long as the first one, which grows with every refresh. */
  limit: number
  nextPageToken?: string | null
}

interface State {
  statusCode: number
  rows?: Rows
  /** Why there are no rows, or no newer ones. */
  error?: unknown
}

const unique = (listings: readonly Listing[]) => [...new Map(listings.map(each => [each.id, each])).values()]

/** The agent's listings of one status. What comes late for another one is dropped. */
export function useListings(statusCode: number) {
  const client = useApolloClient()
  const newest = useNewest()
  const [state, setState] = useState<State>({ statusCode })
  const [totals, setTotals] = useState<ReadonlyMap<number, number>>()
  const isAsking = useRef(false)
  const { rows, error } = state.statusCode === statusCode ? state : {}

  async function ask(limit: number, page?: string | null, before: readonly Listing[] = []) {
    isAsking.current = true
    try {
      const variables = { statusCode, limit, page }
      const { data } = await newest(client.query({ query: LISTINGS_QUERY, variables, fetchPolicy: 'no-cache' }))
      const { data: found, pagination, totalPerStatus } = data?.listings ?? {}
      const listings = unique([...before, ...(found ?? [])])
      setState({ statusCode, rows: { listings, limit, nextPageToken: pagination?.nextPageToken } })
      if (totalPerStatus) setTotals(new Map(totalPerStatus.map(each => [each.statusCode, each.total])))
    } catch (reason) {
      // Only the end of a subscription takes away what the agent has before them.
      const keepsRows = (current: State) => current.statusCode === statusCode && !VerifyAccountExpired(reason)
      setState(current => ({ statusCode, rows: keepsRows(current) ? current.rows : undefined, error: reason }))
    }
    isAsking.current = false
  }

  /** Asks for as many rows as the list has, so that the agent keeps their place. */
  const reload = useEffectEvent(() => {
    const pages = Math.ceil((rows?.listings.length ?? 0) / PAGE_SIZE) || 1
    return ask(pages * PAGE_SIZE)
  })
  const fetchMore = () => {
    if (rows?.nextPageToken && !isAsking.current) void ask(rows.limit, rows.nextPageToken, rows.listings)
  }
  const retry = () => {
    setState({ statusCode })
    void reload()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the status decides
  useEffect(() => void reload(), [statusCode])
  const comeBack = useEffectEvent(() => {
    if (isAsking.current) return
    if (error) return void reload()
    // The rows stay as they are, unless the agent's subscription has ended meanwhile.
    const variables = { statusCode, limit: 1 }
    client.query({ query: LISTINGS_QUERY, variables, fetchPolicy: 'no-cache' }).catch(reason => {
      if (VerifyAccountExpired(reason)) setState(current => ({ ...current, rows: undefined, error: reason }))
    })
  })
  useFocusEffect(useCallback(() => comeBack(), []))

  return { listings: rows?.listings, error, totals, reload, retry, fetchMore }
}
