import { isAddressIn } from '@feature/listing-creation/draft/isAddressIn'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData } from '../store/ListingData'

/** Whether the agent wants buyers to see only the area. Nothing while that is as the place brings it. */
const wishes = new WeakMap<Lcv3Store, boolean>()

/** Houses and business space are shown roughly until the agent says otherwise. */
const isUsuallyMasked = ({ isCommercial }: ListingData, typeGroup: string | null) =>
  typeGroup === 'L' || isCommercial === true

export const rememberMask = (store: Lcv3Store, isMasked: boolean): void => void wishes.set(store, isMasked)

export const isMaskWanted = (store: Lcv3Store): boolean => wishes.get(store) === true

/** Of a listing just read, only what is unusual can be told to be a wish. */
export function rememberMaskAsRead(store: Lcv3Store): void {
  const { data } = store.listing
  const { maskLocation } = data.location
  if (maskLocation !== null && maskLocation !== isUsuallyMasked(data, data.property.typeGroup)) {
    rememberMask(store, maskLocation)
  }
}

/** For another place: what the agent has hidden stays hidden, and what they have shown was the former one. */
export function maskElsewhere(store: Lcv3Store, typeGroup: string | null): boolean {
  if (!wishes.get(store)) wishes.delete(store)
  return wishes.has(store) || isUsuallyMasked(store.listing.data, typeGroup)
}

/** For the same place, when it turns out to be of another type. */
export const maskOfType = (store: Lcv3Store, typeGroup: string | null): boolean =>
  wishes.get(store) ?? isUsuallyMasked(store.listing.data, typeGroup)

/** The project's own record of the address. */
export const addressOf = ({ app, listing: { data } }: Lcv3Store) =>
  app.projectDetail?.addresses?.find(
    ({ postal_code }) => data.location.postalCode && String(postal_code) === data.location.postalCode
  )

/** Whether buyers could read the number and the street of the home. */
export function doTextsNameHouse(store: Lcv3Store): boolean {
  const { location, localizedHeadline, localizedDescription } = store.listing.data
  const { street_no: number = location.streetNumber, street_name: street = location.streetName1 } =
    addressOf(store) ?? {}
  const house = `${number ?? ''} ${street ?? ''}`
  return /\d/.test(house) && isAddressIn([localizedHeadline, localizedDescription], house)
}
