import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { defer, map } from 'rxjs'
import { ListingRepository } from '../../draft/ListingRepository'
import { listingMediaFields } from '../../draft/media/listingMediaFields'
import { type MediaSection, mediaFieldOf } from '../../draft/media/MediaSection'

interface Asked {
  listingCreationId: string
  mediaIds: readonly number[]
  mediaSection: MediaSection
}

/** Brings what moderation says of these media into the draft, and nothing else of the listing. */
@transient(ListingRepository, ListingsApi)
export class CheckAndUpdateMediaStatusUseCase extends ObservableUseCase<[Asked], void> {
  constructor(
    private listings: ListingRepository,
    private api: ListingsApi
  ) {
    super()
  }

  execute(asked: Asked) {
    return defer(() => this.check(asked)).pipe(map(() => success()))
  }

  onException() {}

  private async check({ listingCreationId, mediaIds, mediaSection }: Asked) {
    const list = mediaFieldOf[mediaSection]
    const { listingId, [list]: known } = await this.listings.get(listingCreationId)
    if (!listingId) return
    const saved = listingMediaFields(await this.api.getListing(listingId))[list]
    for (const { id, statusCode, suspReason } of saved) {
      const old = known?.find(each => each.id === id)
      if (!old || !statusCode || !mediaIds.includes(id)) continue
      if (old.statusCode === statusCode && (old.suspReason ?? null) === (suspReason ?? null)) continue
      await this.listings.updateMediaStatus(listingCreationId, id, statusCode, suspReason)
    }
  }
}
