import { singleton } from '@core/container/container'
import { ListingDao } from '@core/database/ListingDao'
import { type Attempt, sendChange } from '@core/network/sendChange'
import type { Listing, ListingMedia } from '@service/wrapper-listings/Listing'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { MediaUploads } from './MediaUploads'
import { type Id, isSame } from './mediaItems'

/** Delay before the listing is reloaded after a lost response, in ms. Most changes have been made by then. */
export const usualDelay = 8000

/** Delay between a lost response and the second reload, in ms. Agents are asked to wait this long. */
export const longestDelay = 120_000

/** Thrown if the response to a change was lost. The service may still make the change. */
export class UnknownOutcomeError extends Error {
  override name = 'UnknownOutcomeError'

  constructor(override readonly cause: unknown) {
    super('The change may still be carried out')
  }
}

interface Change<T> extends Pick<Attempt<T>, 'send' | 'once' | 'isDeletion'> {
  /** Returns whether the listing already contains the change. Undefined if the listing's data can't show that. */
  isDone: (listing: Listing) => boolean | undefined
}

/** Sends changes to existing media. */
@singleton(ListingDao, ListingsApi, MediaUploads)
export class MediaChanges {
  constructor(
    private drafts: ListingDao,
    private listings: ListingsApi,
    private uploads: MediaUploads
  ) {}

  /**
   * Resolves if the change was made, even if its response was lost. Rejects otherwise. If the outcome is unknown, also
   * reloads the draft's media later.
   */
  async applyChange<T>(draftId: string, { isDone, ...attempt }: Change<T>): Promise<T | undefined> {
    const { listingId } = await this.drafts.get(draftId)
    const settled = await sendChange({
      ...attempt,
      isDone: async () => isDone(await this.listings.getListing(listingId!))
    })
    if (settled.outcome === 'refused') throw settled.error
    if (settled.outcome === 'done') return settled.response
    // The service may still make the change later. Reload the media then, or the next save would undo the change.
    for (const delay of [usualDelay, longestDelay])
      setTimeout(() => this.uploads.updateListingMedia(listingId!, draftId).catch(() => undefined), delay)
    throw new UnknownOutcomeError(settled.error)
  }
}

export function findMediaItem({ media }: Listing, mediaId: Id): ListingMedia | undefined {
  const { listingImages, listingFloorPlans, listingVideos, listingVirtualTours } = media ?? {}
  const all = [listingImages, listingFloorPlans, listingVideos, listingVirtualTours].flatMap(list => list ?? [])
  return all.find(({ id }) => isSame(id, mediaId))
}
