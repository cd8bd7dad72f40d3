import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { openScreen } from '../../../base/navigation/openScreen'
import type { MediaItem, MediaSection } from '../../../stores/listing-creation/ListingMedia'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { EditedListing } from '../listing/EditedListing'

/** Returns a function that opens a photo to rotate it or change its caption. `useUploads` applies the result. */
export function useOpenImageEditor(section: MediaSection, listing?: EditedListing) {
  const { setRotatedMedia } = useListingsCreation()
  return ({ uploadedPath, uploadedUrl, isKVOMedia, caption }: MediaItem, index: number) => {
    const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString
    Analytics.logEvent(event.navigation, {
      eventCategory: eventCategory.navigation,
      eventAction: eventAction.createListing,
      eventLabel: eventLabel.imageClick,
      eventSource: eventSource.createListing,
      listing
    })
    openScreen('ImageEditor', {
      imageName: uploadedPath!,
      url: isKVOMedia ? uploadedUrl : undefined,
      index,
      type: section === 'propertyPhoto' ? 'photos' : section,
      isEditable: true,
      listing,
      caption,
      onSaveChanges: setRotatedMedia
    })
  }
}
