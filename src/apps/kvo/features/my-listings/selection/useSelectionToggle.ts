import { useCallback, useRef } from 'react'
import { useMultiselectLimitAlert } from '../../../kit/listing-actions/useMultiselectLimitAlert'
import type { ListingId } from '../../../stores/listings/Listing'
import type { Selection } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { toggleSelected } from './selection'

/** For presses on listings. It stays the same, so that no card is drawn anew for it. */
export function useSelectionToggle() {
  const { listings } = useStore()
  const { show } = useMultiselectLimitAlert()
  const showLimit = useRef(show)
  showLimit.current = show
  return useCallback(
    (id: ListingId, rowIndex: number, type: Selection['type']) =>
      toggleSelected(listings, () => showLimit.current(), id, rowIndex, type),
    [listings]
  )
}
