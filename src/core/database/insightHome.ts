import type { Writer } from './entity'
import type { ListingCreationEntity } from './ListingCreationEntity'

/** What tells a home, and what it is offered for, from others that price insights could be asked for. */
const home = [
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

/** The same text for as long as the draft's price insights hold. */
export const insightHomeOf = (draft: { readonly [F in (typeof home)[number]]?: unknown }): string =>
  JSON.stringify(home.map(field => String(draft[field] ?? '')))

/** Empties the price insights with a change of the home that they were asked for. */
export const forSameHome =
  (writer: Writer<ListingCreationEntity>): Writer<ListingCreationEntity> =>
  draft => {
    const before = insightHomeOf(draft)
    writer(draft)
    if (insightHomeOf(draft) !== before) for (const field of insightFields) draft[field] = undefined
  }
