import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useRef, useState } from 'react'
import { VerifyAccountExpired } from '../errors/VerifyAccountExpired'
import { useLatestRequest } from './latestRequest'

export interface Page<Item> {
  data?: readonly Item[] | null
  pagination?: {
    total?: number | null
    nextPageToken?: string | null
    limit?: number | null
    page?: string | null
  } | null
}

interface LoadedPages<Item> {
  search: string
  items: readonly Item[]
  nextPageToken?: string | null
}

/**
 * Loads search results page by page, and starts again when `search` changes. Each page is requested once, and only if
 * the service has returned its token.
 */
export function usePages<Item>(search: string, fetchPage: (page?: string) => Promise<Page<Item> | null | undefined>) {
  const ifLatest = useLatestRequest()
  const [loaded, setLoaded] = useState<LoadedPages<Item>>()
  const [error, setError] = useState<unknown>()
  const [hasFailedMore, setFailedMore] = useState(false)
  const isRequesting = useRef(false)

  async function requestPage(token?: string, before: readonly Item[] = []) {
    isRequesting.current = true
    setError(undefined)
    setFailedMore(false)
    try {
      const page = await ifLatest(fetchPage(token))
      setLoaded({ search, items: [...before, ...(page?.data ?? [])], nextPageToken: page?.pagination?.nextPageToken })
    } catch (reason) {
      // Keep the earlier pages if a further one fails.
      if (!token || VerifyAccountExpired(reason)) setError(reason)
      else setFailedMore(true)
    }
    isRequesting.current = false
  }
  const requestFirstPage = useEffectEvent(() => void requestPage())
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new search starts again
  useEffect(requestFirstPage, [search])

  function fetchMore() {
    const token = loaded?.nextPageToken
    if (token && !isRequesting.current) void requestPage(token, loaded.items)
  }
  function retry() {
    setLoaded(undefined)
    requestFirstPage()
  }
  // While a new search loads, keep the previous results on screen, but not a previous "nothing found".
  const canShowItems = loaded && (loaded.items.length > 0 || loaded.search === search)
  const items = canShowItems ? loaded.items : undefined
  return { items, searchKey: loaded?.search, error, retry, fetchMore, hasFailedMore }
}
