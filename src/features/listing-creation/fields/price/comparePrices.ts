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

/** By how many percent the price is above what the home is worth, or below it. */
export function percentageDifference(draft: Draft | undefined): number {
  const price = draft?.priceInsightListingPrice
  const reference = draft?.estimatedPrice ?? draft?.medianTransactedPrice
  return price && reference ? ((price - reference) / reference) * 100 : 0
}
