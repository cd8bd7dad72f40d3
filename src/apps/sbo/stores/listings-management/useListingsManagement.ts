import { useMemo, useState } from 'react'
import { createSharedState } from '../createSharedState'

export type ListingsAction = 'upgrade' | 'reactivate' | 'delete' | 'duplicate' | 'readvertise' | 'extend'

function useActions() {
  const [listingsAction, setListingsAction] = useState<ListingsAction>('upgrade')
  const [displayActionProgress, setDisplayActionProgress] = useState(false)
  const [listingActionId, setListingActionId] = useState<string | null>(null)
  return useMemo(
    () => ({
      /** What was done last; it decides what is said of it. */
      listingsAction,
      setListingsAction,
      /** Something has just been done: it is said, and whoever shows the listing reads it again. */
      displayActionProgress,
      setDisplayActionProgress,
      /** The listing to which it was done. */
      listingActionId,
      setListingActionId
    }),
    [listingsAction, displayActionProgress, listingActionId]
  )
}

/** By which the screens of listings tell each other what was done. */
export const [ListingsManagementProvider, useListingsManagement] = createSharedState(
  useActions,
  'useListingsManagement must be used within a ListingsManagementProvider'
)
