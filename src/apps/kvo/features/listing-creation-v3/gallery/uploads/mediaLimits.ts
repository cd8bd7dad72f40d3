import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { defaultGalleryLimits } from '@feature/listing-creation/gallery/galleryLimits'
import { getValidationRules } from '../../rules/validation'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { mediaListOf } from '../../store/mediaOperations'

/** Name of the service's rule for each section, and the limit to apply if the service has no such rule. */
const limits = {
  [MediaSection.Photo]: { rule: 'unit_photos', fallback: 20 },
  [MediaSection.Video]: { rule: 'unit_videos', fallback: defaultGalleryLimits.maxUnitVideos },
  [MediaSection.VirtualTour]: { rule: 'unit_vtours', fallback: defaultGalleryLimits.maxUnitVirtualTours },
  [MediaSection.FloorPlan]: { rule: 'unit_floorplans', fallback: defaultGalleryLimits.maxUnitFloorplans }
}

export const MINIMUM_IMAGES = defaultGalleryLimits.minUnitPhotos

/**
 * Maximum number of media in a section. Until the service's rules are loaded, photos have a higher limit than usual,
 * because the rules may allow more.
 */
function getMaximum(section: MediaSection, store: Lcv3Store): number {
  const { rule, fallback } = limits[section]
  const areRulesMissing = section === MediaSection.Photo && !store.validationsData.rules
  return getValidationRules(rule, store).maxCount ?? (areRulesMissing ? defaultGalleryLimits.maxUnitPhotos : fallback)
}

export const mediaOf = (section: MediaSection, { listing }: Lcv3Store) => listing.data.media[mediaListOf[section]]

/** How many more media a section can take. Running uploads already count. */
export const getRemainingSlots = (section: MediaSection, store: Lcv3Store): number =>
  Math.max(0, getMaximum(section, store) - mediaOf(section, store).length - store.gallery.uploading[section])

export const getHasMaximumMediaItems = (section: MediaSection, store: Lcv3Store): boolean =>
  getRemainingSlots(section, store) === 0
