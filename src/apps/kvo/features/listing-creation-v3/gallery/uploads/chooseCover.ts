import { MediaStatus } from '../../../../base/constants/listingCodes'
import { isCoverVideoEnabledForAgent } from '../../rules/accounts'
import { ListingActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { Medium } from '../../store/ListingData'
import { updateListingCoverApi } from '../sections/cover'

/** While a listing has no cover that people can see, its first active photo becomes it, or else its first video. */
export async function chooseCover(store: Lcv3Store): Promise<void> {
  const { data, coverMedia } = store.listing
  const { listing: photos, listingVideos: videos } = data.media
  // Buyers still see one that is only flagged.
  const isShown = ({ id, isCover, statusCode }: Medium) =>
    (isCover || id === coverMedia.id) && statusCode !== MediaStatus.Suspended
  if ([...photos, ...videos].some(isShown)) return

  const isActive = ({ statusCode }: { statusCode: string }) => statusCode === MediaStatus.Active
  const photo = photos.find(isActive)
  const next = photo ?? (isCoverVideoEnabledForAgent(store) ? videos.find(isActive) : undefined)
  if (!next) return
  const payload = { mediaType: photo ? 'image' : 'video', mediaId: next.id } as const
  store.listingDispatch({ type: ListingActions.UpdateCoverMedia, payload })
  await updateListingCoverApi(next.id).catch(() => undefined)
}
