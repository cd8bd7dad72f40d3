import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useState } from 'react'
import { replaceQuotes } from '../../../base/formats/strings'
import { logFailure } from '../../../base/logging/logFailure'
import { useLcv3Store } from '../store/useLcv3Store'
import { fetchProperties } from './fetchProperties'
import type { PropertySuggestion } from './PropertySuggestion'

const leastLetters = 2
const pause = 300

interface Found {
  query?: string
  suggestions: readonly PropertySuggestion[]
}
const nothing: Found = { suggestions: [] }

/** What the service proposes for a text, once the agent pauses. Answers for an older text are dropped. */
export function useSuggestions(text: string) {
  const store = useLcv3Store()
  const [found, setFound] = useState(nothing)
  const [attempt, setAttempt] = useState(0)
  const query = replaceQuotes(text.trim())
  const isWanted = query.length >= leastLetters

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

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text or attempt is another search
  useEffect(() => {
    if (!isWanted) {
      setFound(nothing)
      return
    }
    let isCurrent = true
    const timer = setTimeout(() => void fetchSuggestions(() => isCurrent), pause)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [isWanted, query, attempt, fetchSuggestions])

  const isAnswered = found.query === query
  // The former ones stay until the next come.
  const { suggestions } = isWanted ? found : nothing
  const isEmpty = isWanted && suggestions.length === 0
  return {
    suggestions,
    isSearching: isEmpty && !isAnswered,
    /** Nothing was found, or the search has failed. */
    hasNoResults: isEmpty && isAnswered,
    searchAgain() {
      setFound(nothing)
      setAttempt(attempt + 1)
    }
  }
}
