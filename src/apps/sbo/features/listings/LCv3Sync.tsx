import { listingsChanged, postedListingSubject } from '@core/host-bridge/hostBridge'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect } from 'react'
import { ListingStatus } from '../../stores/listing-creation/constants'
import { useListingsCreation } from '../../stores/listing-creation/useListingsCreation'
import { useListingEditor } from '../../stores/listing-editor/useListingEditor'
import { useListingsManagement } from '../../stores/listings-management/useListingsManagement'
import { useUser } from '../../stores/user/useUser'

/** Reloads the listing screens after a change in the older listing editor, or in the one shared with Kelvaro. */
export function LCv3Sync() {
  const { setUpdateListingDetail, updateListingsFilter } = useListingsManagement()
  const { setSuccessPublishListing } = useListingsCreation()
  const { refreshDetail, update } = useListingEditor()
  const hasListingsPage = useUser().user?.featureToggle?.isListingManagementV3AppEnabled === true

  /** Makes the listings screen show the published listings, among them the new one. */
  const showOnline = useEffectEvent(() => {
    setSuccessPublishListing(true)
    if (hasListingsPage) updateListingsFilter({ listingStatus: ListingStatus.Active })
  })
  useEffect(() => {
    const subscription = listingsChanged.subscribe(setUpdateListingDetail)
    subscription.add(postedListingSubject.subscribe(({ isNewlyOnline }) => isNewlyOnline && showOnline()))
    return () => subscription.unsubscribe()
  }, [setUpdateListingDetail])

  useEffect(() => {
    if (!refreshDetail) return
    update({ refreshDetail: false })
    setUpdateListingDetail()
  }, [refreshDetail, update, setUpdateListingDetail])
  return null
}
