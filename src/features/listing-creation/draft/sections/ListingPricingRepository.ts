import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { ChatGptApi } from '@service/experiment-agent/ChatGptApi'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'

@singleton(ListingDao, ChatGptApi)
export class ListingPricingRepository {
  constructor(
    private drafts: ListingDao,
    private chatGpt: ChatGptApi
  ) {}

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

  /** Has the first texts rewritten for the other marketplace. */
  async generateAlternateDescription(draftId: string, agentId: number | string, brand: Marketplace): Promise<void> {
    const { primaryHeadlineText, primaryDescriptionText } = await this.drafts.get(draftId)
    if (!primaryHeadlineText || !primaryDescriptionText) return
    const rewritten = await this.chatGpt.generateAlternateDescription(
      { headline: primaryHeadlineText, description: primaryDescriptionText },
      agentId
    )
    await this.drafts.upsertListing(draftId, draft => {
      draft.secondaryHeadlineText = rewritten.headline
      draft.secondaryDescriptionText = rewritten.description
      draft.secondaryHeadlineBrand = brand
      draft.secondaryDescriptionBrand = brand
      draft.secondaryHeadlineLocale = 'en'
      draft.secondaryDescriptionLocale = 'en'
    })
  }
}
