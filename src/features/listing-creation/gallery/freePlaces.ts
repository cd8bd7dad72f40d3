import { type Atom, atom } from 'jotai'
import { MediaSection, mediaFieldOf } from '../draft/media/MediaSection'
import { atomOfEach } from '../flow/atomOfEach'
import { draftFieldFamily } from '../flow/draftAtoms'
import { uploadingItemsFamily } from './uploads/uploadBatches'
import { galleryValidationAtom } from './validationAtoms'

const limitOf = {
  [MediaSection.Photo]: 'maxUnitPhotos',
  [MediaSection.Video]: 'maxUnitVideos',
  [MediaSection.VirtualTour]: 'maxUnitVirtualTours',
  [MediaSection.FloorPlan]: 'maxUnitFloorplans'
} as const

/** How many more media a section can take. Uploads under way count as taken. */
export const freePlacesFamily = atomOfEach(name => {
  const section = name as MediaSection
  return atom(get => {
    const taken = (get(draftFieldFamily(mediaFieldOf[section]))?.length ?? 0) + get(uploadingItemsFamily(section))
    return Math.max(0, get(galleryValidationAtom)[limitOf[section]] - taken)
  })
}) as (section: MediaSection) => Atom<number>
