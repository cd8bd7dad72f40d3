import { isLooselyEqual } from '@core/network/mergeChanges'
import { ListingSubType, ListingType } from '../../../base/constants/listingCodes'
import { ListingActions } from '../store/actions'
import {
  findDeparture,
  findDepartureOfOtherKind,
  forgetClearedValue,
  recordDeparture,
  restoreAnswers
} from '../store/formerAnswers'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldPath, StorePath } from '../store/paths'
import { valueAt } from '../store/records'
import { fieldsConfigs, flow } from '../tables/market'
import { clearHiddenFields } from './clearHiddenFields'

const conditional = [
  ...Object.values(flow).flatMap(items => items.filter(item => typeof item === 'object')),
  ...Object.values(fieldsConfigs).flatMap(configs => Object.values(configs))
]

/** The fields that the conditions of other fields depend on. */
const controllingFields = new Set<StorePath>(
  conditional.flatMap(({ conditionalRenderingFields = [] }) => conditionalRenderingFields)
)

/**
 * Stores an answer. If the agent returns to an earlier answer, restores the values that were cleared when it changed.
 */
export function answerField(store: Lcv3Store, key: FieldPath, value: unknown): void {
  const controlsOthers = controllingFields.has(key)
  if (controlsOthers) recordDeparture(store, key, valueAt(store, key))
  store.listingDispatch({ type: ListingActions.UpdateListingProperty, payload: { key, value } })
  if (isLooselyEqual(value, undefined)) forgetClearedValue(store, key)
  if (!controlsOthers) return
  // Only rentals can be rooms, so a listing for sale becomes a whole home again.
  const becomesWholeUnit = value === ListingType.Sale && store.listing.data.rentalType === ListingSubType.Room
  const former =
    findDeparture(store, key, value) ??
    (becomesWholeUnit ? findDeparture(store, 'listing.data.rentalType', ListingSubType.Unit) : undefined)
  if (former) clearHiddenFields(store)
  const found = former ?? findDepartureOfOtherKind(store, key, value)
  if (found) restoreAnswers(store, found)
}
