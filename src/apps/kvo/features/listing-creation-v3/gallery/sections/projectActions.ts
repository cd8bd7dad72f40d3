import { ask } from '../../../../base/network/ask'
import type { TextId } from '../../../../base/texts/Texts'
import { updateListing } from '../../requests/operations'
import { ListingActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { ListingData, ProjectMedium } from '../../store/ListingData'
import { tellSuccess } from './alerts'

/** What the listing takes from its project goes with the listing: what cannot be saved now is saved with the rest. */
async function save(media: Partial<ListingData['media']>, success: TextId, store: Lcv3Store): Promise<void> {
  store.listingDispatch({ type: ListingActions.UpdateListingData, payload: { media } })
  await ask({
    send: () => updateListing(store),
    log: 'Error while saving what the listing takes from its project',
    onSuccess: () => tellSuccess(store, success)
  })
}

const floorplansOf = ({ listing }: Lcv3Store) => listing.data.media.propertyFloorplans

/** Takes over what the agent has picked of the project's floor plans. */
export async function updateProjectFloorplans(propertyFloorplans: ProjectMedium[], store: Lcv3Store): Promise<void> {
  const before = new Set(floorplansOf(store).map(({ id }) => id))
  if (propertyFloorplans.length === before.size && propertyFloorplans.every(({ id }) => before.has(id))) return
  await save({ propertyFloorplans }, 'edit_media_gallery.toast.floorplan_updated', store)
}

/** Takes a floor plan of the project out of the listing, or into it. */
export async function toggleProjectMediaSelection(item: ProjectMedium, store: Lcv3Store): Promise<void> {
  if (!store.listing.data.id) return
  const others = floorplansOf(store).filter(({ id }) => id !== item.id)
  await (others.length < floorplansOf(store).length
    ? save({ propertyFloorplans: others }, 'edit_media_gallery.toast.floorplan_removed', store)
    : save({ propertyFloorplans: [...others, item] }, 'edit_media_gallery.toast.floorplan_selected', store))
}

/** The photos of the project, and those that the listing shows: all, until the agent leaves some out. */
export function getProjectPhotos({ app, listing }: Lcv3Store) {
  const { property, excluded } = listing.data.media
  const photos: readonly ProjectMedium[] = app.projectDetail?.media.photos ?? property
  return { photos, picked: photos.filter(({ id }) => !excluded?.includes(id)) }
}

/** Leaves a photo of the project out of the listing, or takes it back. */
export async function toggleProjectPhoto({ id }: ProjectMedium, store: Lcv3Store): Promise<void> {
  const { photos, picked } = getProjectPhotos(store)
  const isPicked = picked.some(each => each.id === id)
  const before = store.listing.data.media.excluded ?? []
  const excluded = isPicked ? [...before, id] : before.filter(each => each !== id)
  const property = photos.filter(each => !excluded.includes(each.id))
  const success = isPicked ? 'project_photo_removed' : 'project_photo_selected'
  await save({ excluded, property }, `edit_media_gallery.toast.${success}`, store)
}
