import { atom } from 'jotai'
import { galleryUIAtom } from '../galleryUIAtom'
import { toggleProjectMediaActionAtom, updateMediaIncludedActionAtom } from '../operations/mediaAtoms'
import { showResultAtom } from './showResultAtom'

const includes = (list: readonly { id: number }[], mediaId: number) => list.some(({ id }) => id === mediaId)

/**
 * Adds a project photo to the listing or removes it. All project photos are in the listing until the agent removes
 * them.
 */
export const toggleProjectPhotoAtom = atom(null, (get, set, mediaId: number) => {
  const isExcluding = includes(get(galleryUIAtom).pickedProjectImages, mediaId)
  return set(showResultAtom, set(toggleProjectMediaActionAtom, { mediaId, isExcluding, useIncluded: false }), {
    success: isExcluding
      ? 'edit_media_gallery_toast_project_photo_removed'
      : 'edit_media_gallery_toast_project_photo_selected',
    failure: 'errors_could_not_update_library'
  })
})

/** Adds a project floor plan to the listing or removes it. Initially, the listing contains none. */
export const toggleProjectFloorplanAtom = atom(null, (get, set, mediaId: number) => {
  const isExcluding = includes(get(galleryUIAtom).pickedProjectFloorplans, mediaId)
  return set(showResultAtom, set(toggleProjectMediaActionAtom, { mediaId, isExcluding, useIncluded: true }), {
    success: isExcluding ? 'edit_media_gallery_toast_floorplan_removed' : 'edit_media_gallery_toast_floorplan_selected',
    failure: 'errors_could_not_update_library'
  })
})

/** Selects floor plans of the project. Sends nothing if the selection hasn't changed. */
export const updateProjectFloorplansAtom = atom(null, async (get, set, mediaIds: readonly number[]) => {
  const { pickedProjectFloorplans: picked } = get(galleryUIAtom)
  if (picked.length === mediaIds.length && mediaIds.every(id => includes(picked, id))) return
  await set(showResultAtom, set(updateMediaIncludedActionAtom, mediaIds), {
    success: 'edit_media_gallery_toast_floorplan_updated',
    failure: 'errors_could_not_update_library'
  })
})
