import { type Atom, atom } from 'jotai'
import { MediaSection, mediaFieldOf } from '../draft/media/MediaSection'
import { createAtomFamily } from '../flow/createAtomFamily'
import { draftFieldFamily } from '../flow/draftAtoms'
import { uploadingItemsFamily } from './uploads/uploadBatches'
import { galleryValidationAtom } from './validationAtoms'

const limitOf = {
  [MediaSection.Photo]: 'maxUnitPhotos',
  [MediaSection.Video]: 'maxUnitVideos',
  [MediaSection.VirtualTour]: 'maxUnitVirtualTours',
  [MediaSection.FloorPlan]: 'maxUnitFloorplans'
} as const

/** How many more media can be added to a section. Running uploads count towards the section's limit. */
export const remainingCapacityFamily = createAtomFamily(name => {
  const section = name as MediaSection
  return atom(get => {
    const used = (get(draftFieldFamily(mediaFieldOf[section]))?.length ?? 0) + get(uploadingItemsFamily(section))
    return Math.max(0, get(galleryValidationAtom)[limitOf[section]] - used)
  })
}) as (section: MediaSection) => Atom<number>
