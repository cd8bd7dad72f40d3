import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { uploadedItem } from '@feature/listing-creation/draft/media/uploadedItem'
import type { Medium } from '../../store/ListingData'
import { formatFormData, type PendingMedium } from './formatFormData'
import { uploadEmbededMedia, uploadListingMedia } from './mediaRequests'

/** Uploads a media item, and returns it in the listing's format. */
export async function uploadMediaItem(
  item: PendingMedium,
  listingId: number,
  section: MediaSection,
  userId: number | string
): Promise<Medium> {
  const send = item.embeddedHtml ? uploadEmbededMedia : uploadListingMedia
  return uploadedItem(await send(formatFormData(item, listingId, section, userId)), item) as Medium
}
