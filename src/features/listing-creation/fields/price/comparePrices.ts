import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { BuildProfile } from '@platform/BuildProfile'
import { formatNumber } from '../formatNumber'

type Draft = ListingCreationEntity

/** What a unit of area costs, as the agent reads it. Houses in Singapore go by their land. */
export function pricePerArea(draft: Draft | undefined, profile: BuildProfile): string {
  const { priceValue, unitDetailsFloorSizeValue: floor, unitDetailsLandSizeValue: land, propertyType } = draft ?? {}
  if (!priceValue || !floor) return '0'
  const isByLand = profile === BuildProfile.Singapore && propertyType === 'L' && land
  return formatNumber(priceValue / (isByLand ? land : floor))
}

/** The agent's price, while it is still the one that was compared with others. */
export const comparedPrice = (draft: Draft | undefined): number =>
  draft?.priceInsightListingPrice === draft?.priceValue ? (draft?.priceValue ?? 0) : 0

/** By how many percent the price is above what the home is worth, or below it. */
export function percentageDifference(draft: Draft | undefined): number {
  const price = comparedPrice(draft)
  const reference = draft?.estimatedPrice ?? draft?.medianTransactedPrice
  return price && reference ? ((price - reference) / reference) * 100 : 0
}
