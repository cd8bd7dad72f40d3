import { atom } from 'jotai'
import { galleryUIAtom } from '../galleryUIAtom'
import { toggleProjectMediaActionAtom, updateMediaIncludedActionAtom } from '../operations/mediaAtoms'
import { reportAtom } from './reportAtom'

const includes = (list: readonly { id: number }[], mediaId: number) => list.some(({ id }) => id === mediaId)

/** Photos of the project are in the listing until the agent leaves them out. */
export const toggleProjectPhotoAtom = atom(null, (get, set, mediaId: number) => {
  const isExcluding = includes(get(galleryUIAtom).pickedProjectImages, mediaId)
  return set(reportAtom, set(toggleProjectMediaActionAtom, { mediaId, isExcluding, useIncluded: false }), {
    success: isExcluding
      ? 'edit_media_gallery_toast_project_photo_removed'
      : 'edit_media_gallery_toast_project_photo_selected',
    failure: 'errors_could_not_update_library'
  })
})

/** Its floor plans are not, until they are picked. */
export const toggleProjectFloorplanAtom = atom(null, (get, set, mediaId: number) => {
  const isExcluding = includes(get(galleryUIAtom).pickedProjectFloorplans, mediaId)
  return set(reportAtom, set(toggleProjectMediaActionAtom, { mediaId, isExcluding, useIncluded: true }), {
    success: isExcluding ? 'edit_media_gallery_toast_floorplan_removed' : 'edit_media_gallery_toast_floorplan_selected',
    failure: 'errors_could_not_update_library'
  })
})

/** Nothing is sent when the agent has changed nothing. */
export const updateProjectFloorplansAtom = atom(null, async (get, set, mediaIds: readonly number[]) => {
  const { pickedProjectFloorplans: picked } = get(galleryUIAtom)
  if (picked.length === mediaIds.length && mediaIds.every(id => includes(picked, id))) return
  await set(reportAtom, set(updateMediaIncludedActionAtom, mediaIds), {
    success: 'edit_media_gallery_toast_floorplan_updated',
    failure: 'errors_could_not_update_library'
  })
})
