import { ListingActions } from './actions'
import type { Lcv3Store } from './Lcv3Store'
import { initialListing } from './ListingData'
import type { FieldPath } from './paths'
import { isDeepEqual, valueAt } from './records'

/** Sets a field if `apply` is true. Null resets the field to its initial value. Used by conditions. */
export function updateListingInStore(store: Lcv3Store, key: FieldPath, value: unknown, apply: boolean): void {
  if (!apply) return
  const target = value ?? valueAt(initialListing, key.replace(/^listing\.data\./, '')) ?? null
  if (isDeepEqual(valueAt(store, key), target)) return
  store.listingDispatch({
    type: ListingActions.UpdateListingProperty,
    payload: { key, value: target },
    isAutomatic: true
  })
}

const isEmpty = (value: unknown) =>
  value === null || value === undefined || ((typeof value === 'string' || Array.isArray(value)) && value.length === 0)

/** Resets the given fields, except for those that are already empty. */
export function resetFieldsInStore(store: Lcv3Store, keys: readonly FieldPath[], apply: boolean): void {
  for (const key of keys) if (!isEmpty(valueAt(store, key))) updateListingInStore(store, key, null, apply)
}
