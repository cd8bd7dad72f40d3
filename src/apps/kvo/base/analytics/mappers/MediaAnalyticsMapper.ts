import type { MediaClass } from '../../constants/media'
import { BaseMapper, eventPayLoadOf, type MappedListing } from './BaseMapper'

/** Event properties for moving a media item to another position. */
export class MediaAnalyticsMapper extends BaseMapper {
  map({ listing, mediaType }: { listing: Pick<MappedListing, 'id'>; mediaType: MediaClass }) {
    return { ListingId: listing.id, ...eventPayLoadOf({ 'Media Type': mediaType }) }
  }
}
