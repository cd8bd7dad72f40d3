import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'

@singleton(ListingDao)
export class ListingPricingRepository {
  constructor(private drafts: ListingDao) {}

  updatePriceValue(draftId: string, value?: number | null, fromPriceInsights = false): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      draft.priceValue = value
      if (fromPriceInsights) draft.updatedPriceWithInsights = true
    })
  }

  /** Copies the first texts over the second ones. Gives nothing where one of the first is missing. */
  async updateSecondaryHeadlineDescription(draftId: string): Promise<ListingCreationEntity | undefined> {
    let isWritten = false
    const draft = await this.drafts.upsertListing(draftId, each => {
      if (!each.primaryHeadlineText || !each.primaryDescriptionText) return
      each.secondaryHeadlineText = each.primaryHeadlineText
      each.secondaryDescriptionText = each.primaryDescriptionText
      isWritten = true
    })
    return isWritten ? draft : undefined
  }
}
