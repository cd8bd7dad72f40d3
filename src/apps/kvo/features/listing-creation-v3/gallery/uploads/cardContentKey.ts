import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { mediaOf } from './mediaLimits'

/** Returns a key that changes when a section's media change. Upload errors with an older key are outdated. */
export function cardContentKey(section: MediaSection, store: Lcv3Store): string {
  const { media } = store.listing.data
  const picked = section === MediaSection.FloorPlan ? media.propertyFloorplans : []
  const isRequested = section === MediaSection.Video && store.gallery.isAiVideoRequested
  return [...mediaOf(section, store), ...picked].map(({ id }) => id).join() + String(isRequested)
}
