import { runRequest } from '../../../../base/network/runRequest'
import type { TextId } from '../../../../base/texts/Texts'
import { updateListing } from '../../requests/operations'
import { ListingActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { ListingData, ProjectMedium } from '../../store/ListingData'
import { showSuccessAlert } from './alerts'

/**
 * Saves the whole listing, which includes the project's media. If that fails, or the agent has changed anything since,
 * the next save includes them.
 */
async function save(media: Partial<ListingData['media']>, success: TextId, store: Lcv3Store): Promise<void> {
  store.listingDispatch({ type: ListingActions.UpdateListingData, payload: { media } })
  const { changes } = store.listing
  await runRequest({
    // Don't save later changes: the agent may be typing in another step by now, and buyers would see half a text.
    send: () => updateListing(store, () => store.listing.changes === changes),
    log: 'Error while saving the project media of a listing',
    onSuccess: () => store.listing.savedChanges >= changes && showSuccessAlert(store, success)
  })
}

const floorplansOf = ({ listing }: Lcv3Store) => listing.data.media.propertyFloorplans

/** Saves the floor plans picked from the project's library, if the selection has changed. */
export async function updateProjectFloorplans(propertyFloorplans: ProjectMedium[], store: Lcv3Store): Promise<void> {
  const before = new Set(floorplansOf(store).map(({ id }) => id))
  if (propertyFloorplans.length === before.size && propertyFloorplans.every(({ id }) => before.has(id))) return
  await save({ propertyFloorplans }, 'edit_media_gallery.toast.floorplan_updated', store)
}

/** Adds a floor plan from the project to the listing, or removes it. */
export async function toggleProjectMediaSelection(item: ProjectMedium, store: Lcv3Store): Promise<void> {
  if (!store.listing.data.id) return
  const others = floorplansOf(store).filter(({ id }) => id !== item.id)
  await (others.length < floorplansOf(store).length
    ? save({ propertyFloorplans: others }, 'edit_media_gallery.toast.floorplan_removed', store)
    : save({ propertyFloorplans: [...others, item] }, 'edit_media_gallery.toast.floorplan_selected', store))
}

/** Returns two lists: all photos of the project, and those that the agent hasn't hidden from the listing. */
export function getProjectPhotos({ app, listing }: Lcv3Store) {
  const { property, excluded } = listing.data.media
  const photos: readonly ProjectMedium[] = app.projectDetail?.media.photos ?? property
  return { photos, picked: photos.filter(({ id }) => !excluded?.includes(id)) }
}

/** Hides a photo of the project from the listing, or shows it again. */
export async function toggleProjectPhoto({ id }: ProjectMedium, store: Lcv3Store): Promise<void> {
  const { photos, picked } = getProjectPhotos(store)
  const isPicked = picked.some(each => each.id === id)
  const before = store.listing.data.media.excluded ?? []
  const excluded = isPicked ? [...before, id] : before.filter(each => each !== id)
  const property = photos.filter(each => !excluded.includes(each.id))
  const success = isPicked ? 'project_photo_removed' : 'project_photo_selected'
  await save({ excluded, property }, `edit_media_gallery.toast.${success}`, store)
}
