import type { Writer } from './entity'
import type { ListingCreationEntity } from './ListingCreationEntity'

/** Fields that identify a home and how it is offered. Price insights depend on them. */
const homeFields = [
  'projectCategoryTypeCode',
  'listingTypeCode',
  'unitDetailsRentalType',
  'projectId',
  'postalCode',
  'propertySubType',
  'locationAddressFloor',
  'locationAddressUnit',
  'unitDetailsFloorSizeValue'
] as const satisfies readonly (keyof ListingCreationEntity)[]

export const insightFields = [
  'priceInsightListingPrice',
  'estimatedPrice',
  'similarListingsMedianPrice',
  'medianTransactedPrice',
  'lowestTransactedPrice',
  'highestTransactedPrice',
  'latestTransactedPrice',
  'latestTransactionDate'
] as const satisfies readonly (keyof ListingCreationEntity)[]

/** A key that stays the same as long as the draft's price insights are valid. */
export const insightHomeKey = (draft: { readonly [F in (typeof homeFields)[number]]?: unknown }): string =>
  JSON.stringify(homeFields.map(field => String(draft[field] ?? '')))

/**
 * Wraps a writer, so that it also clears a draft's price insights if it changes the property details they are based on.
 */
export const clearOutdatedInsights =
  (writer: Writer<ListingCreationEntity>): Writer<ListingCreationEntity> =>
  draft => {
    const before = insightHomeKey(draft)
    writer(draft)
    if (insightHomeKey(draft) !== before) for (const field of insightFields) draft[field] = undefined
  }
