import { doTextsNameHouse, maskOfType, rememberMask } from '../rules/mask'
import { ListingActions } from '../store/actions'
import type { FieldListener } from '../store/useEventCallback'
import type { OnChangeFunctionName } from '../tables/names'

/** Another block of the project lies elsewhere, and has a postal code of its own. */
const addressChangeListener: FieldListener = ({ app, listingDispatch }, _field, id) => {
  const address = app.projectDetail?.addresses.find(each => Number(each.external_id) === Number(id))
  if (!address) return
  const { postal_code: postalCode, latitude, longitude, street_no, street_name } = address
  const location = {
    postalCode: String(postalCode),
    streetNumber: street_no,
    streetName1: street_name,
    latitude,
    longitude
  }
  listingDispatch({ type: ListingActions.UpdateListingData, payload: { location } })
}

/** The position belongs to the postal code that it was looked up for. */
const postalCodeChangeListener: FieldListener = ({ listingDispatch }) =>
  listingDispatch({
    type: ListingActions.UpdateListingData,
    payload: { location: { latitude: null, longitude: null } }
  })

/** A house is shown roughly from the moment that it is one. */
const propertyTypeChangeListener: FieldListener = (store, _field, typeGroup) =>
  store.listingDispatch({
    type: ListingActions.UpdateListingData,
    payload: { location: { maskLocation: maskOfType(store, typeGroup as string | null) } },
    isAutomatic: true
  })

/** The texts may have been written while buyers were to see the very house. */
const maskLocationChangeListener: FieldListener = (store, _field, isMasked) => {
  rememberMask(store, isMasked === true)
  if (!isMasked || !doTextsNameHouse(store)) return
  const { formatMessage, globalAlert } = store.globals
  globalAlert.show({
    color: 'orange',
    heading: formatMessage({ id: 'location_mask.house_named.heading' }),
    description: formatMessage({ id: 'location_mask.house_named' }),
    offsetBottomNav: true,
    dismissable: true,
    autoHide: false
  })
}

/** The register has confirmed another number. */
const ceaNumberChangeListener: FieldListener = ({ listingDispatch }) =>
  listingDispatch({
    type: ListingActions.UpdateListingProperty,
    payload: { key: 'listing.isValidAlternateCeaRegistrationNumber', value: 0 }
  })

export const OnChangeFunctionEnum: Readonly<Record<OnChangeFunctionName, FieldListener>> = {
  addressChangeListener,
  postalCodeChangeListener,
  propertyTypeChangeListener,
  maskLocationChangeListener,
  ceaNumberChangeListener
}
