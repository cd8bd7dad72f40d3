import { useEffectEvent } from '@platform/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useListingsManagement } from './useListingsManagement'

/**
 * Calls `act` once for all that has happened to listings since, as soon as the screen is in front. A guess is that
 * something may have changed: nobody knows.
 */
export function useListingsNews(act: (news: { isGuess: boolean }) => void): void {
  const { updateListingDetail, guessedNews } = useListingsManagement()
  const isFocused = useIsFocused()
  const known = updateListingDetail - guessedNews
  const taken = useRef({ all: updateListingDetail, known })
  const take = useEffectEvent(act)
  useEffect(() => {
    if (!isFocused || taken.current.all === updateListingDetail) return
    const isGuess = taken.current.known === known
    taken.current = { all: updateListingDetail, known }
    take({ isGuess })
  }, [isFocused, updateListingDetail, known])
}
