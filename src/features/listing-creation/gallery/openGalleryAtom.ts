import { atom } from 'jotai'
import { MediaSection } from '../draft/media/MediaSection'
import { galleryUIAtom } from './galleryUIAtom'
import { getAiVideoIntentActionAtom } from './operations/aiVideoAtoms'
import { checkMediaStatusActionAtom } from './operations/mediaAtoms'

/** Moderation may have decided since the agent was here last. */
export const openGalleryAtom = atom(null, (get, set) => {
  const { listingImages, listingFloorplans } = get(galleryUIAtom)
  const check = (mediaSection: MediaSection, media: readonly { id: number }[]) =>
    media.length > 0 && set(checkMediaStatusActionAtom, { mediaSection, mediaIds: media.map(({ id }) => id) })
  check(MediaSection.Photo, listingImages)
  check(MediaSection.FloorPlan, listingFloorplans)
  set(getAiVideoIntentActionAtom, undefined)
})
