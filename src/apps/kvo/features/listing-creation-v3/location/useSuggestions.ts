import { replaceQuotes } from '@core/texts/replaceQuotes'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { logFailure } from '../../../base/logging/logFailure'
import { useLcv3Store } from '../store/useLcv3Store'
import { fetchProperties } from './fetchProperties'
import type { PropertySuggestion } from './PropertySuggestion'

const minLetters = 2
const typingPause = 300

interface Found {
  query?: string
  suggestions: readonly PropertySuggestion[]
}
const noResults: Found = { suggestions: [] }

/** Suggests buildings once the agent stops typing. Responses for an older text are ignored. */
export function useSuggestions(text: string) {
  const store = useLcv3Store()
  const [found, setFound] = useState(noResults)
  const [attempt, setAttempt] = useState(0)
  const query = replaceQuotes(text.trim())
  const isLongEnough = query.length >= minLetters

  const fetchSuggestions = useEffectEvent(async (isCurrent: () => boolean) => {
    let suggestions: readonly PropertySuggestion[] = []
    try {
      const { isCommercial } = store.listing.data
      suggestions = (await fetchProperties({ query, isCommercial, locale: store.globals.locale })) || []
    } catch (error) {
      logFailure('Error while fetching finding location', error)
    }
    if (isCurrent()) setFound({ query, suggestions })
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text or attempt starts a new search
  useEffect(() => {
    if (!isLongEnough) {
      setFound(noResults)
      return
    }
    let isCurrent = true
    const timer = setTimeout(() => void fetchSuggestions(() => isCurrent), typingPause)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [isLongEnough, query, attempt, fetchSuggestions])

  const hasResponse = found.query === query
  // The previous suggestions stay until the next ones arrive.
  const { suggestions } = isLongEnough ? found : noResults
  const isEmpty = isLongEnough && suggestions.length === 0
  return {
    suggestions,
    isSearching: isEmpty && !hasResponse,
    /** Also true when the search has failed. */
    hasNoResults: isEmpty && hasResponse,
    searchAgain() {
      setFound(noResults)
      setAttempt(attempt + 1)
    }
  }
}
