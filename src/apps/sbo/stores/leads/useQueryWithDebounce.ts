import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useCallback, useEffect, useState } from 'react'
import { apolloClientLogger } from '../../base/graphql/apolloClientLogger'
import { debounce } from '../../base/requests/debounce'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { LEAD_SEARCH_QUERY, type LeadSearchResult } from './leadQueries'

interface Search {
  data: LeadSearchResult | null
  /** The text that the results belong to. */
  foundText?: string
  error: unknown
  loading: boolean
  /** Whether a search has finished, successfully or not. */
  loaded: boolean
}

const none: Search = { data: null, error: null, loading: false, loaded: false }

/** Searches the agent's leads by listing and enquirer, once the agent stops typing. */
export function useQueryWithDebounce() {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [search, setSearch] = useState(none)

  const find = useEffectEvent(async (variables: { freeText: string }) => {
    setSearch(({ data, foundText }) => ({ ...none, data, foundText, loading: true }))
    try {
      const { data } = await ifLatest(client.query({ query: LEAD_SEARCH_QUERY, variables }))
      setSearch({ ...none, data: data?.leadSearchV2 ?? {}, foundText: variables.freeText, loaded: true })
    } catch (error) {
      setSearch({ ...none, error, loaded: true })
      apolloClientLogger({ key: 'LeadSearch debounceQuery', error })
    }
  })
  const [debouncedQuery] = useState(() => debounce(find, 300))
  useEffect(() => debouncedQuery.cancel, [debouncedQuery])

  /** Clears the search, and cancels a pending request. */
  const clearSearchData = useCallback(() => {
    debouncedQuery.cancel()
    ifLatest.discard()
    setSearch(none)
  }, [debouncedQuery, ifLatest])

  return { ...search, debouncedQuery, clearSearchData }
}
