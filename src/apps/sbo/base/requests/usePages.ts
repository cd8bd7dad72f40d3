import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useRef, useState } from 'react'
import { VerifyAccountExpired } from '../errors/VerifyAccountExpired'
import { useLatestRequest } from './newest'

export interface Page<Item> {
  data?: readonly Item[] | null
  pagination?: {
    total?: number | null
    nextPageToken?: string | null
    limit?: number | null
    page?: string | null
  } | null
}

interface Answer<Item> {
  search: string
  items: readonly Item[]
  nextPageToken?: string | null
}

/**
 * Loads search results page by page, and starts again when `search` changes. Each page is requested once, and only if
 * the service has returned its token.
 */
export function usePages<Item>(search: string, fetchPage: (page?: string) => Promise<Page<Item> | null | undefined>) {
  const newest = useLatestRequest()
  const [answer, setAnswer] = useState<Answer<Item>>()
  const [error, setError] = useState<unknown>()
  const [hasFailedMore, setFailedMore] = useState(false)
  const isAsking = useRef(false)

  async function ask(token?: string, before: readonly Item[] = []) {
    isAsking.current = true
    setFailedMore(false)
    try {
      const page = await newest(fetchPage(token))
      setAnswer({ search, items: [...before, ...(page?.data ?? [])], nextPageToken: page?.pagination?.nextPageToken })
      setError(undefined)
    } catch (reason) {
      // Keep the earlier pages if a further one fails.
      if (!token || VerifyAccountExpired(reason)) setError(reason)
      else setFailedMore(true)
    }
    isAsking.current = false
  }
  const begin = useEffectEvent(() => void ask())
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new search starts again
  useEffect(begin, [search])

  function fetchMore() {
    const token = answer?.nextPageToken
    if (token && !isAsking.current) void ask(token, answer.items)
  }
  function retry() {
    setAnswer(undefined)
    setError(undefined)
    begin()
  }
  // While a new search loads, keep the previous results on screen, but not a previous "nothing found".
  const isKnown = answer && (answer.items.length > 0 || answer.search === search)
  return { items: isKnown ? answer.items : undefined, error, retry, fetchMore, hasFailedMore }
}
