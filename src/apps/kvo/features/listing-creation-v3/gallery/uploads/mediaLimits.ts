import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { defaultGalleryLimits } from '@feature/listing-creation/gallery/galleryLimits'
import { getValidationRules } from '../../rules/validation'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { mediaListOf } from '../../store/mediaOperations'

/** The service's rule for each section, and the limit without one: fewer photos than in the newest editor. */
const places = {
  [MediaSection.Photo]: { rule: 'unit_photos', usual: 20 },
  [MediaSection.Video]: { rule: 'unit_videos', usual: defaultGalleryLimits.maxUnitVideos },
  [MediaSection.VirtualTour]: { rule: 'unit_vtours', usual: defaultGalleryLimits.maxUnitVirtualTours },
  [MediaSection.FloorPlan]: { rule: 'unit_floorplans', usual: defaultGalleryLimits.maxUnitFloorplans }
}

export const MINIMUM_IMAGES = defaultGalleryLimits.minUnitPhotos

/** Maximum number of media in a section. Until the rules are loaded, the newest editor's limit for photos applies. */
function getMaximum(section: MediaSection, store: Lcv3Store): number {
  const { rule, usual } = places[section]
  const isUnread = section === MediaSection.Photo && !store.validationsData.rules
  return getValidationRules(rule, store).maxCount ?? (isUnread ? defaultGalleryLimits.maxUnitPhotos : usual)
}

export const mediaOf = (section: MediaSection, { listing }: Lcv3Store) => listing.data.media[mediaListOf[section]]

/** How many more media a section can take. Running uploads already count. */
export const getFreePlaces = (section: MediaSection, store: Lcv3Store): number =>
  Math.max(0, getMaximum(section, store) - mediaOf(section, store).length - store.gallery.uploading[section])

export const getHasMaximumMediaItems = (section: MediaSection, store: Lcv3Store): boolean =>
  getFreePlaces(section, store) === 0
