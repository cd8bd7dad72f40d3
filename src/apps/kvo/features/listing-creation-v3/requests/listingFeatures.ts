import { FeatureSource, FurnishingCode, ListingSubType } from '../../../base/constants/listingCodes'
import { childrenOf, optionsIn, PropertyTypeGroup } from '../rules/groups'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData, ListingFeature } from '../store/ListingData'
import type { ListingResponse } from './listingRequests'

/** Feature codes without duplicates: two fields may have added the same one. */
export const getFilteredFeatures = ({ propertyUnit }: ListingData): string[] => [
  ...new Set(propertyUnit.features.map(({ code }) => code))
]

/** Assigns each feature of a loaded listing to the field that shows it. The service stores only the codes. */
export function updateFeatures(listing: ListingResponse, store: Lcv3Store): ListingFeature[] {
  const { isCommercial, rentalType, propertyUnit } = listing
  const group = isCommercial ? PropertyTypeGroup.Commercial : PropertyTypeGroup.Residential
  const furnishing = childrenOf(
    optionsIn(store, 'furnishing', group),
    propertyUnit?.furnishingCode ?? FurnishingCode.Part
  )
  const unitFeatures = { source: FeatureSource.UnitFeatures, categories: optionsIn(store, 'unitFeatures', group) }
  // Rooms can have unit features, too, because other listing editors offer them.
  const sources =
    rentalType === ListingSubType.Room
      ? [
          { source: FeatureSource.RoomRentalFeatures, categories: optionsIn(store, 'roomRentalFeatures', group) },
          unitFeatures
        ]
      : [unitFeatures, { source: FeatureSource.FurnishingFeatures, categories: furnishing }]
  // Other listing editors offer the same features for homes and for commercial property.
  const categories = Object.values(PropertyTypeGroup).flatMap(each => optionsIn(store, 'unitFeatures', each))
  const known = [...sources, { source: FeatureSource.UnitFeatures, categories }].flatMap(({ source, categories }) =>
    categories.flatMap(({ children = [] }) =>
      children.map(({ code, description }) => ({ code: String(code), description, source }))
    )
  )
  return (propertyUnit?.features ?? []).map(
    code => known.find(each => each.code === code) ?? { code, description: '', source: FeatureSource.UnitFeatures }
  )
}
