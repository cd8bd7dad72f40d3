import { backportListingManagementSyncSubject } from '@core/host-bridge/hostBridge'
import { useEffect } from 'react'
import { useListingEditor } from '../../stores/listing-editor/useListingEditor'
import { useListingsManagement } from '../../stores/listings-management/useListingsManagement'

/** Brings news of listings from the shared flow and from the older screens. */
export function LCv3Sync() {
  const { setUpdateListingDetail, setListingsAction, setListingActionId, setDisplayActionProgress } =
    useListingsManagement()
  const { listingId, refreshDetail, upgradeListing, update } = useListingEditor()

  useEffect(() => {
    const following = backportListingManagementSyncSubject.subscribe(setUpdateListingDetail)
    return () => following.unsubscribe()
  }, [setUpdateListingDetail])

  useEffect(() => {
    if (!upgradeListing && !refreshDetail) return
    update({ upgradeListing: false, refreshDetail: false })
    if (!upgradeListing) return setUpdateListingDetail()
    setListingsAction('upgrade')
    setListingActionId(listingId ?? null)
    setDisplayActionProgress(true)
  }, [
    upgradeListing,
    refreshDetail,
    listingId,
    update,
    setUpdateListingDetail,
    setListingsAction,
    setListingActionId,
    setDisplayActionProgress
  ])
  return null
}
