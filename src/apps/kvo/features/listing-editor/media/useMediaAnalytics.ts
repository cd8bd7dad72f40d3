import { MEDIA_ANALYTICS_ACTIONS } from '../../../base/analytics/eventNames'
import { MediaAnalyticsMapper } from '../../../base/analytics/mappers/MediaAnalyticsMapper'
import { MediaUploadAnalyticsMapper } from '../../../base/analytics/mappers/MediaUploadAnalyticsMapper'
import { MediaClass } from '../../../base/constants/media'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { useStore } from '../../../stores/StoreProvider'
import type { ListingRecord, MediaRecord } from '../record/ListingRecord'
import { mediaClassIn } from './displayedMedia'
import type { UploadedClass } from './mediaKinds'

const videoClasses: readonly MediaClass[] = [MediaClass.UploadedMovie, MediaClass.UploadedTour]

/** Returns functions that send analytics events when media are uploaded or reordered. */
export function useMediaAnalytics(mediaClass: UploadedClass) {
  const { editListing: editor } = useStore()
  const { manageListingsAnalytics: analytics } = useAnalytics()

  const listing = () => ({ id: editor.originalListing.id ?? '' })
  /**
   * Tracks the start of an upload, and returns functions that track its result. Keeps the listing's ID, because another
   * listing may be open by then.
   */
  const startUpload = ({ id = '' }: ListingRecord) => {
    const mapper = new MediaUploadAnalyticsMapper({ listing: { id } })
    analytics.sendUploadAttemptedEvent(mediaClass, mapper.map({}))
    return {
      sendUploadSuccessFulEvent: () => analytics.sendUploadSuccessFulEvent(mediaClass, mapper.map({})),
      sendUploadFailureEvent: (size?: number) => analytics.sendUploadFailureEvent(mediaClass, mapper.map({ size }))
    }
  }
  const move = (event: keyof typeof MEDIA_ANALYTICS_ACTIONS.MOVE, item?: MediaRecord) => {
    const mediaType = videoClasses.includes(mediaClass)
      ? (mediaClassIn(item?.thumb) ?? MediaClass.UploadedMovie)
      : (mediaClassIn(item?.V150) ?? MediaClass.UploadedPhoto)
    const properties = new MediaAnalyticsMapper().map({ listing: listing(), mediaType })
    analytics.sendAnalytics(MEDIA_ANALYTICS_ACTIONS.MOVE[event], properties)
  }
  return {
    startUpload,
    sendMoveMediaAnalytics: (item: MediaRecord) => move('move', item),
    sendMoveMediaResultAnalytics: (isSuccess: boolean, item?: MediaRecord) =>
      move(isSuccess ? 'moveSuccess' : 'moveFailure', item)
  }
}
