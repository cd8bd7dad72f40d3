import { listingsNews } from '@core/host-bridge/hostBridge'
import { useEffect } from 'react'
import { useListingEditor } from '../../stores/listing-editor/useListingEditor'
import { useListingsManagement } from '../../stores/listings-management/useListingsManagement'

/** Brings news of listings from the shared flow and from the older editor. */
export function LCv3Sync() {
  const { setUpdateListingDetail } = useListingsManagement()
  const { refreshDetail, update } = useListingEditor()

  useEffect(() => {
    const following = listingsNews.subscribe(setUpdateListingDetail)
    return () => following.unsubscribe()
  }, [setUpdateListingDetail])

  useEffect(() => {
    if (!refreshDetail) return
    update({ refreshDetail: false })
    setUpdateListingDetail()
  }, [refreshDetail, update, setUpdateListingDetail])
  return null
}
