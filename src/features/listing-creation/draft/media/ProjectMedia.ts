import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { DraftRequestQueue } from '../DraftRequestQueue'
import { SavedListingRepository } from '../sections/SavedListingRepository'
import { MediaChanges, UnknownOutcomeError } from './MediaChanges'
import { type Id, writeMedia } from './mediaItems'

/**
 * Selects which of a project's media a listing shows. Photos are shown unless they are excluded, floor plans only if
 * they are included.
 */
@singleton(ListingDao, ListingsApi, MediaChanges, DraftRequestQueue, SavedListingRepository)
export class ProjectMedia {
  constructor(
    private drafts: ListingDao,
    private listings: ListingsApi,
    private changes: MediaChanges,
    private queue: DraftRequestQueue,
    private saved: SavedListingRepository
  ) {}

  toggleProjectMedia({
    draftId,
    listingId,
    mediaId,
    isExcluding,
    useIncluded
  }: {
    draftId: string
    listingId: Id
    mediaId: number
    isExcluding: boolean
    useIncluded: boolean
  }): Promise<ListingCreationEntity> {
    const list = useIncluded ? 'mediaIncluded' : 'mediaExcluded'
    return this.selectProjectMedia(draftId, listingId, list, selectedIds => {
      const others = (selectedIds ?? []).filter(id => id !== mediaId)
      return useIncluded === isExcluding ? others : [...others, mediaId]
    })
  }

  updateMediaExcluded(draftId: string, listingId: Id, mediaIds: readonly number[]): Promise<ListingCreationEntity> {
    return this.selectProjectMedia(draftId, listingId, 'mediaExcluded', () => mediaIds)
  }

  updateMediaIncluded(draftId: string, listingId: Id, mediaIds: readonly number[]): Promise<ListingCreationEntity> {
    return this.selectProjectMedia(draftId, listingId, 'mediaIncluded', () => mediaIds)
  }

  private selectProjectMedia(
    draftId: string,
    listingId: Id,
    list: 'mediaIncluded' | 'mediaExcluded',
    select: (selectedIds: readonly number[] | null) => readonly number[]
  ): Promise<ListingCreationEntity> {
    return this.queue.enqueueSave(draftId, async () => {
      const current = await this.drafts.get(draftId)
      const { projectId, [list]: before } = current
      const selectedIds = select(before)
      const name = list === 'mediaIncluded' ? 'includedProjectFloorPlans' : 'excludedProjectPhotos'
      const store = (ids: readonly number[] | null) =>
        writeMedia(this.drafts, draftId, draft => {
          if (draft.projectId === projectId) draft[list] = ids
        })
      // Store the selection before sending it, because the agent may select another building during the request.
      await store(selectedIds)
      // The next save sends the selection together with the new project. Until then, the server has the previous
      // project, whose selection must stay.
      if (this.saved.hasUnsavedProject(current)) return this.drafts.get(draftId)
      try {
        await this.changes.applyChange(draftId, {
          send: () => this.listings.updateListing(listingId, { media: { [name]: [...selectedIds] } }),
          isDone: ({ media }) => [...(media?.[name] ?? [])].sort().join() === [...selectedIds].sort().join()
        })
        this.saved.rememberProjectMedia(draftId, list, before, selectedIds)
      } catch (error) {
        // If the service may still apply the selection, keep it in the draft, or the next save would undo it.
        if (!(error instanceof UnknownOutcomeError)) await store(before)
        throw error
      }
      return this.drafts.get(draftId)
    })
  }
}
