import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { BuildProfile } from '@platform/build/BuildProfile'
import { formatNumber } from '../formatNumber'

type Draft = ListingCreationEntity

/** Formats the price per unit of floor area, or of land area for landed homes in Singapore. */
export function pricePerArea(draft: Draft | undefined, profile: BuildProfile): string {
  const { priceValue, unitDetailsFloorSizeValue: floor, unitDetailsLandSizeValue: land, propertyType } = draft ?? {}
  if (!priceValue || !floor) return '0'
  const isByLand = profile === BuildProfile.Singapore && propertyType === 'L' && land
  return formatNumber(priceValue / (isByLand ? land : floor))
}

/** The agent's price, or 0 if it has changed since the last comparison. */
export const comparedPrice = (draft: Draft | undefined): number =>
  draft?.priceInsightListingPrice === draft?.priceValue ? (draft?.priceValue ?? 0) : 0

/** Returns the difference between the price and the home's value, in percent. Negative if the price is lower. */
export function percentageDifference(draft: Draft | undefined): number {
  const price = comparedPrice(draft)
  const reference = draft?.estimatedPrice ?? draft?.medianTransactedPrice
  return price && reference ? ((price - reference) / reference) * 100 : 0
}
