import { isAddressIn } from '@feature/listing-creation/draft/isAddressIn'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData } from '../store/ListingData'

/** Whether the agent wants to hide the exact location. Unset while the default applies. */
const wishes = new WeakMap<Lcv3Store, boolean>()

/** Landed houses and commercial property hide their exact location by default. */
const isUsuallyMasked = ({ isCommercial }: ListingData, typeGroup: string | null) =>
  typeGroup === 'L' || isCommercial === true

export const rememberMask = (store: Lcv3Store, isMasked: boolean): void => void wishes.set(store, isMasked)

export const isMaskWanted = (store: Lcv3Store): boolean => wishes.get(store) === true

/** The service doesn't say who chose the setting. If it isn't the default, it counts as the agent's choice. */
export function rememberMaskAsRead(store: Lcv3Store): void {
  const { data } = store.listing
  const { maskLocation } = data.location
  if (maskLocation !== null && maskLocation !== isUsuallyMasked(data, data.property.typeGroup)) {
    rememberMask(store, maskLocation)
  }
}

/** The setting for another building: a hidden location stays hidden, a shown one returns to the default. */
export function maskElsewhere(store: Lcv3Store, typeGroup: string | null): boolean {
  if (!wishes.get(store)) wishes.delete(store)
  return wishes.has(store) || isUsuallyMasked(store.listing.data, typeGroup)
}

/** The setting for the same building, when its property type changes. */
export const maskOfType = (store: Lcv3Store, typeGroup: string | null): boolean =>
  wishes.get(store) ?? isUsuallyMasked(store.listing.data, typeGroup)

/** The listing's address in its project, found by postal code. */
export const addressOf = ({ app, listing: { data } }: Lcv3Store) =>
  app.projectDetail?.addresses?.find(
    ({ postal_code }) => data.location.postalCode && String(postal_code) === data.location.postalCode
  )

/** Whether the headline or description names the exact address. */
export function doTextsNameHouse(store: Lcv3Store): boolean {
  const { location, localizedHeadline, localizedDescription } = store.listing.data
  const { street_no: number = location.streetNumber, street_name: street = location.streetName1 } =
    addressOf(store) ?? {}
  const house = `${number ?? ''} ${street ?? ''}`
  return /\d/.test(house) && isAddressIn([localizedHeadline, localizedDescription], house)
}
