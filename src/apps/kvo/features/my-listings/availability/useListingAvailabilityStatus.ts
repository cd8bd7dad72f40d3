import type { ListingPromptInfo } from '@service/bff/ManagedListing'
import { useState } from 'react'
import type { ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { PromptType } from './prompts'

export type PromptInfo = ReturnType<typeof useListingAvailabilityStatus>['promptInfo']

/**
 * Returns the prompt to update a listing's availability, and whether its bottom sheet is open. Must be called in an
 * observer.
 */
export function useListingAvailabilityStatus(listingId: ListingId) {
  const { listings } = useStore()
  const [isActionSheetOpen, setActionSheetOpen] = useState(false)
  const { promptInfo } = listings.getListingById(listingId) ?? {}
  return {
    promptInfo: { ...promptInfo, type: promptInfo?.type ?? PromptType.None } satisfies ListingPromptInfo,
    isActionSheetOpen,
    toggleActionSheet: () => setActionSheetOpen(isOpen => !isOpen)
  }
}
