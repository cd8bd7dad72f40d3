import { useEffect } from 'react'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'

/** What would help the listing most, once the service has said so. For observers. */
export function useSuggestion({ id }: Pick<Listing, 'id'>): string {
  const { suggestions } = useStore()
  useEffect(() => void suggestions.fetch(id), [suggestions, id])
  return suggestions.of(id)?.suggestions?.[0]?.action ?? ''
}
