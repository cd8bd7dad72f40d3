import { useEffect } from 'react'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'

/**
 * Returns the code of the best action to improve the listing's performance. Empty until the suggestions have loaded.
 * Must be called in an observer.
 */
export function useSuggestion({ id }: Pick<Listing, 'id'>): string {
  const { suggestions } = useStore()
  useEffect(() => void suggestions.fetch(id), [suggestions, id])
  return suggestions.getRecord(id)?.suggestions?.[0]?.action ?? ''
}
