import { FeatureSource, FurnishingCode, ListingSubType } from '../../../base/constants/listingCodes'
import { updateListingInStore } from '../store/fields'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData, ListingFeature } from '../store/ListingData'
import type { Option } from '../store/ReferenceData'
import { childrenOf, groupOf, optionsIn, PropertyTypeGroup } from './groups'

const codesIn = (categories: readonly Option[]) =>
  categories.flatMap(({ children = [] }) => children.map(({ code }) => code))

/**
 * Returns the listing's features without those that were selected in the field `source` and belong to `categories`.
 * Features in `codesToKeep` always stay.
 */
export function updateFeatures(
  { listing }: Lcv3Store,
  categories: readonly Option[],
  source: ListingFeature['source'],
  codesToKeep: readonly Option['code'][] = []
): ListingFeature[] {
  const removed = new Set(codesIn(categories).filter(code => !codesToKeep.includes(code)))
  const byCode = new Map(listing.data.propertyUnit.features.map(feature => [feature.code, feature]))
  return [...byCode.values()].filter(each => each.source !== source || !removed.has(each.code))
}

/** The unit features that both residential and commercial property can have. */
export function getCommonUnitFeatures(store: Lcv3Store): Option['code'][] {
  const ofHomes = new Set(codesIn(optionsIn(store, 'unitFeatures', PropertyTypeGroup.Residential)))
  return codesIn(optionsIn(store, 'unitFeatures', PropertyTypeGroup.Commercial)).filter(code => ofHomes.has(code))
}

const isRoom = (listing: ListingData | null) => listing?.rentalType === ListingSubType.Room

/**
 * The features that the listing was loaded with. Other listing editors offer more unit features for rooms for rent and
 * commercial property. Empty if the listing has become a different kind since.
 */
function getLoadedFeatures({ listing: { data, fetchedData } }: Lcv3Store): Option['code'][] {
  const isSameKind = data.isCommercial === fetchedData?.isCommercial && isRoom(data) === isRoom(fetchedData)
  return isSameKind ? fetchedData.propertyUnit.features.map(({ code }) => code) : []
}

const storeFeatures = (store: Lcv3Store, features: ListingFeature[], apply: boolean) =>
  updateListingInStore(store, 'listing.data.propertyUnit.features', features, apply)

/**
 * Clears unit features that the agent can no longer select. If the field is shown, these are the features that only the
 * other kind of property has (residential or commercial). If the field is hidden, these are all unit features: the
 * listing may still have those of the other kind, because it may have changed from a home to a commercial plot. Keeps
 * features that the listing was loaded with, except for land.
 */
export function clearUnitFeatures(store: Lcv3Store, isShown: boolean, apply: boolean): void {
  const own = groupOf(store)
  const other = own === PropertyTypeGroup.Commercial ? PropertyTypeGroup.Residential : PropertyTypeGroup.Commercial
  const categories = (isShown ? [other] : [own, other]).flatMap(group => optionsIn(store, 'unitFeatures', group))
  const loaded = isShown || isRoom(store.listing.data) ? getLoadedFeatures(store) : []
  const codesToKeep = isShown ? [...getCommonUnitFeatures(store), ...loaded] : loaded
  storeFeatures(store, updateFeatures(store, categories, FeatureSource.UnitFeatures, codesToKeep), apply)
}

export function clearFurnishingFeatures(store: Lcv3Store, apply: boolean): void {
  const categories = childrenOf(optionsIn(store, 'furnishing', PropertyTypeGroup.Residential), FurnishingCode.Part)
  storeFeatures(store, updateFeatures(store, categories, FeatureSource.FurnishingFeatures), apply)
}

export function clearRoomFeatures(store: Lcv3Store, apply: boolean): void {
  const categories = optionsIn(store, 'roomRentalFeatures', PropertyTypeGroup.Residential)
  storeFeatures(store, updateFeatures(store, categories, FeatureSource.RoomRentalFeatures), apply)
}
