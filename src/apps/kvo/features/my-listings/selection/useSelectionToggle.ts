import { useCallback, useRef } from 'react'
import { useMultiselectLimitAlert } from '../../../kit/listing-actions/useMultiselectLimitAlert'
import type { ListingId } from '../../../stores/listings/Listing'
import type { Selection } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { toggleSelected } from './selection'

/** Returns a stable handler for presses on listings, so that the cards don't rerender. */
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
