import { useEffectEvent } from '@platform/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useListingsManagement } from './useListingsManagement'

/**
 * Calls `act` once for all changes of listings since the last call, as soon as the screen is focused. `isGuess` means
 * that it isn't certain whether anything has changed.
 */
export function useListingsChanged(act: (news: { isGuess: boolean }) => void): void {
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
