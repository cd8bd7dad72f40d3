import { singleton } from '@core/container/container'
import { getFieldsConfig } from '@core/database/getFieldsConfig'
import { insightHomeKey } from '@core/database/insightHome'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { marketDate } from '@core/dates/marketClock'
import { buildProfileId } from '@core/environment/EnvModule'
import { BuildProfile } from '@platform/build/BuildProfile'
import { PriceInsightsApi } from '@service/agent-insights/PriceInsightsApi'
import { brandOf } from '@service/defaults'
import { ChatGptApi } from '@service/experiment-agent/ChatGptApi'
import type { AdsProduct } from '@service/wrapper-listings/AdsProduct'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'
import { defer, map, type Observable } from 'rxjs'
import { fieldsVisibility } from '../fieldsVisibility'
import { constructDescriptionRequest } from '../payload/constructDescriptionRequest'
import { RepositoryHelpers } from '../payload/RepositoryHelpers'
import { ReferenceDataRepository } from '../ReferenceDataRepository'

/** Formats a date in the phone's language and the market's time zone. */
const dateText = (date: string | null, format: Intl.DateTimeFormatOptions) =>
  date && !Number.isNaN(Date.parse(date))
    ? new Intl.DateTimeFormat(undefined, format).format(marketDate(date))
    : undefined

type PrimaryTexts = Partial<Record<'primaryHeadlineText' | 'primaryDescriptionText', string>>

/** The draft before its texts were generated, and the generated texts. */
export interface Rewrite {
  before: ListingCreationEntity
  written: PrimaryTexts
}

@singleton(ListingDao, ListingsApi, PriceInsightsApi, ChatGptApi, ReferenceDataRepository, buildProfileId)
export class ListingPricingRepository {
  constructor(
    private drafts: ListingDao,
    private listings: ListingsApi,
    private insights: PriceInsightsApi,
    private chatGpt: ChatGptApi,
    private references: ReferenceDataRepository,
    private profile: BuildProfile
  ) {}

  fetchListingPrices(listingId: number | string, groupTypeCodes: string): Observable<AdsProduct[]> {
    return defer(() => this.listings.getListingPrices(listingId, groupTypeCodes)).pipe(
      map(({ products }) => products ?? [])
    )
  }

  updatePriceValue(draftId: string, value?: number | null, fromPriceInsights = false): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      draft.priceValue = value
      if (fromPriceInsights) draft.updatedPriceWithInsights = true
    })
  }

  /**
   * Stores prices of similar homes and, for comparison, the draft's current price. Stores nothing if the home has
   * changed meanwhile.
   */
  async loadPriceInsight(draftId: string): Promise<void> {
    const home = await this.drafts.upsertListing(draftId, draft => {
      draft.loadPriceInsightCount = (draft.loadPriceInsightCount ?? 0) + 1
    })
    const { proxyPrice, competitionMedianPrice, transactionsData } = await this.insights.getPriceInsights({
      floor: RepositoryHelpers.sanitizeFloor(home.locationAddressFloor),
      floorArea: home.unitDetailsFloorSizeValue,
      listingType: home.listingTypeCode,
      postCode: home.postalCode,
      propertyType: home.propertySubType,
      unit: RepositoryHelpers.unitOf(home)
    })
    const { lastTransaction, ...prices } = transactionsData ?? {}
    await this.drafts.upsertListing(draftId, draft => {
      if (insightHomeKey(draft) !== insightHomeKey(home)) return
      draft.priceInsightListingPrice = draft.priceValue
      draft.estimatedPrice = proxyPrice
      draft.similarListingsMedianPrice = competitionMedianPrice
      draft.medianTransactedPrice = prices.medianTransactedPrice
      draft.lowestTransactedPrice = prices.lowestTransactedPrice
      draft.highestTransactedPrice = prices.highestTransactedPrice
      draft.latestTransactedPrice = lastTransaction?.price
      // Clear the date if the response has none, because the stored date belongs to an older price.
      draft.latestTransactionDate = dateText(lastTransaction?.date ?? null, { month: 'short', year: 'numeric' })
    })
  }

  /**
   * Generates the primary headline and description, and counts the attempt in `attemptsMade`, even if it fails. Never
   * replaces what the agent types meanwhile. If `mayReplace` returns false when the response arrives, only fills empty
   * texts.
   */
  async generateDescription(
    draftId: string,
    agentId: number | string,
    selectedFeatures: readonly string[],
    mayReplace = () => true
  ): Promise<Rewrite> {
    const home = await this.drafts.upsertListing(draftId, draft => {
      draft.attemptsMade = (draft.attemptsMade ?? 0) + 1
    })
    const visibility = fieldsVisibility(home, getFieldsConfig(this.profile))
    const rooms = await this.references.get(['roomTypes', 'rentalTypes'])
    const nameOf = (answer: string | null) => rooms.find(({ code }) => code === answer)?.description
    const room = nameOf(home.unitDetailsRoomType) ?? nameOf(home.unitDetailsRentalType) ?? undefined
    const { remainingAttempts, headline, text } = await this.chatGpt.generateDescription(
      {
        ...constructDescriptionRequest(home, visibility, this.profile, room),
        availability: dateText(home.datesAvailable, { day: 'numeric', month: 'short', year: 'numeric' }),
        selectedFeatures: visibility.isUnitFeaturesVisible ? [...selectedFeatures] : []
      },
      agentId
    )
    if (!headline || !text) throw new Error('The response contains no texts')
    const written: PrimaryTexts = {}
    await this.drafts.upsertListing(draftId, draft => {
      const locale = this.profile === BuildProfile.Thailand ? 'th' : 'en'
      const brand = brandOf(this.profile)
      draft.remainingAttempts = remainingAttempts
      const isReplaceable = (name: keyof PrimaryTexts) => draft[name] === home[name] && (!draft[name] || mayReplace())
      if (isReplaceable('primaryHeadlineText')) {
        written.primaryHeadlineText = headline
        draft.primaryHeadlineLocale = locale
        draft.primaryHeadlineBrand = brand
      }
      if (isReplaceable('primaryDescriptionText')) {
        written.primaryDescriptionText = text
        draft.primaryDescriptionLocale = locale
        draft.primaryDescriptionBrand = brand
      }
      Object.assign(draft, written)
    })
    return { before: home, written }
  }

  /**
   * Replaces the secondary headline and description with copies of the primary ones. Resolves to undefined if a primary
   * text is missing.
   */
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

  /** Rewrites the primary headline and description for the other marketplace. */
  async generateAlternateDescription(draftId: string, agentId: number | string, brand: Marketplace): Promise<void> {
    const { primaryHeadlineText, primaryDescriptionText } = await this.drafts.get(draftId)
    if (!primaryHeadlineText || !primaryDescriptionText) return
    const rewritten = await this.chatGpt.generateAlternateDescription(
      { headline: primaryHeadlineText, description: primaryDescriptionText },
      agentId
    )
    if (!rewritten.headline || !rewritten.description) throw new Error('The response contains no texts')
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
