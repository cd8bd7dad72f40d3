import { bffUrl } from '../../../../base/addresses/serviceUrls'
import { COUNTRY, LOCALE } from '../../../../base/constants/build'
import { MediaStatus } from '../../../../base/constants/listingCodes'
import { NetworkService } from '../../../../base/network/NetworkService'
import { sameAgent } from '../../../../base/network/sameAgent'
import { isCoverVideoEnabledForAgent } from '../../rules/accounts'
import { ListingActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { CoverMedia } from '../../store/states'
import { inTurn } from '../uploads/inTurn'
import { isSuspended } from './moderation'

/** Makes a medium the cover on the server. */
export const updateListingCoverApi = async (mediaId: number): Promise<void> => {
  await NetworkService.post(
    `/media/coverMedia/${mediaId}?region=${COUNTRY}`,
    null,
    { headers: { 'Content-Type': 'application/json' } },
    bffUrl(LOCALE)
  )
}

/** The cover that the app has chosen, until the service has it. */
const unconfirmed = new WeakMap<Lcv3Store, number>()

/** What has yet to begin sends whatever is chosen by then. */
const waiting = new WeakMap<Lcv3Store, Promise<void>>()

/** Sends the app's own choice again that has not arrived. The agent may have chosen since. */
export function confirmCover(store: Lcv3Store): Promise<void> {
  const isSameAgent = sameAgent()
  const confirm = async () => {
    waiting.delete(store)
    const id = unconfirmed.get(store)
    if (id === undefined || !isSameAgent()) return
    if (store.listing.coverMedia.id === id) await updateListingCoverApi(id)
    // The app may have chosen another one meanwhile.
    if (unconfirmed.get(store) === id) unconfirmed.delete(store)
  }
  const attempt = waiting.get(store) ?? inTurn('cover', store, confirm).catch(() => undefined)
  waiting.set(store, attempt)
  return attempt
}

/** Gives the listing a cover that the agent has not asked for, and so is not told of. */
export function makeCover(store: Lcv3Store, mediaType: CoverMedia['mediaType'], mediaId: number): Promise<void> {
  store.listingDispatch({ type: ListingActions.UpdateCoverMedia, payload: { mediaType, mediaId } })
  unconfirmed.set(store, mediaId)
  return confirmCover(store)
}

/** Puts a medium in the place of another. */
export const updateMediaOrder = async (mediaId: number, replacingMediaId: number): Promise<void> => {
  const data = { mediaId, replacingMediaId }
  await NetworkService.put(`/media/order?region=${COUNTRY.toLowerCase()}`, { data }, null, bffUrl(LOCALE))
}

/** Gives a listing another cover when the agent has deleted the one it had. */
export async function updateListingCover({
  mediaType: deleted,
  store
}: Pick<CoverMedia, 'mediaType'> & { store: Lcv3Store }): Promise<void> {
  const { listing: photos, listingVideos: videos } = store.listing.data.media
  const photo = photos.find(({ statusCode }) => statusCode === MediaStatus.Active)
  const video = isCoverVideoEnabledForAgent(store) ? videos.find(each => !isSuspended(each)) : undefined
  const next = deleted === 'video' ? (video ?? photo) : (photo ?? video)
  if (!next) return store.listingDispatch({ type: ListingActions.ResetCoverMedia })
  await makeCover(store, next === video ? 'video' : 'image', next.id)
}
