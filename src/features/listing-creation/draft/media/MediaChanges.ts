import { singleton } from '@core/container/container'
import { ListingDao } from '@core/database/ListingDao'
import { type Attempt, settle } from '@core/network/settle'
import type { Listing, ListingMedia } from '@service/wrapper-listings/Listing'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { MediaUploads } from './MediaUploads'
import { type Id, isSame } from './mediaItems'

/** In milliseconds: by then, a service that was late has mostly done what it was asked. */
export const usualDelay = 8000

/** So long are agents asked to wait when nobody knows. */
const longestDelay = 120_000

/** Nobody knows yet whether the service does what it was asked for. */
export class OpenOutcomeError extends Error {
  override name = 'OpenOutcomeError'

  constructor(override readonly cause: unknown) {
    super('The change may still be carried out')
  }
}

interface Change<T> extends Pick<Attempt<T>, 'send' | 'once' | 'isDeletion'> {
  /** Tells by the listing as it reads now, if that can be told. */
  isDone: (listing: Listing) => boolean | undefined
}

/** Sends what changes the media that are there. */
@singleton(ListingDao, ListingsApi, MediaUploads)
export class MediaChanges {
  constructor(
    private drafts: ListingDao,
    private listings: ListingsApi,
    private uploads: MediaUploads
  ) {}

  /** What is found done after a lost answer is done. Of what is not, the draft hears later. */
  async carryOut<T>(draftId: string, { isDone, ...attempt }: Change<T>): Promise<T | undefined> {
    const { listingId } = await this.drafts.get(draftId)
    const settled = await settle({
      ...attempt,
      isDone: async () => isDone(await this.listings.getListing(listingId!))
    })
    if (settled.outcome === 'refused') throw settled.error
    if (settled.outcome === 'done') return settled.answer
    // A save would send the old state back.
    for (const delay of [usualDelay, longestDelay])
      setTimeout(() => this.uploads.updateListingMedia(listingId!, draftId).catch(() => undefined), delay)
    throw new OpenOutcomeError(settled.error)
  }
}

export function mediumOf({ media }: Listing, mediaId: Id): ListingMedia | undefined {
  const { listingImages, listingFloorPlans, listingVideos, listingVirtualTours } = media ?? {}
  const all = [listingImages, listingFloorPlans, listingVideos, listingVirtualTours].flatMap(list => list ?? [])
  return all.find(({ id }) => isSame(id, mediaId))
}
