import { useEffectEvent } from '@platform/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useListingsManagement } from './useListingsManagement'

/** Calls `act` once for all that has happened to listings since, as soon as the screen is in front. */
export function useListingsNews(act: () => void): void {
  const { updateListingDetail } = useListingsManagement()
  const isFocused = useIsFocused()
  const taken = useRef(updateListingDetail)
  const take = useEffectEvent(act)
  useEffect(() => {
    if (!isFocused || taken.current === updateListingDetail) return
    taken.current = updateListingDetail
    take()
  }, [isFocused, updateListingDetail])
}
