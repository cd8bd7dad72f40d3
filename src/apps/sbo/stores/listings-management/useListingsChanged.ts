import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useListingsManagement } from './useListingsManagement'

/**
 * Calls `onChange` after changes to listings, as soon as the screen is focused. Several changes cause only one call.
 * `isUnconfirmed` means that it isn't certain whether anything has changed.
 */
export function useListingsChanged(onChange: (change: { isUnconfirmed: boolean }) => void): void {
  const { updateListingDetail, unconfirmedChanges } = useListingsManagement()
  const isFocused = useIsFocused()
  const confirmed = updateListingDetail - unconfirmedChanges
  const handled = useRef({ all: updateListingDetail, confirmed })
  const notifyChange = useEffectEvent(onChange)
  useEffect(() => {
    if (!isFocused || handled.current.all === updateListingDetail) return
    const isUnconfirmed = handled.current.confirmed === confirmed
    handled.current = { all: updateListingDetail, confirmed }
    notifyChange({ isUnconfirmed })
  }, [isFocused, updateListingDetail, confirmed])
}
