import { isAddressIn } from '@feature/listing-creation/draft/isAddressIn'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData } from '../store/ListingData'

/** Whether the agent wants to hide the exact location. Unset while the default applies. */
const agentChoices = new WeakMap<Lcv3Store, boolean>()

/** Landed houses and commercial property hide their exact location by default. */
const isMaskedByDefault = ({ isCommercial }: ListingData, typeGroup: string | null) =>
  typeGroup === 'L' || isCommercial === true

export const rememberMaskChoice = (store: Lcv3Store, isMasked: boolean): void => void agentChoices.set(store, isMasked)

export const hasAgentHiddenLocation = (store: Lcv3Store): boolean => agentChoices.get(store) === true

/**
 * Treats a loaded `maskLocation` as the agent's choice if it differs from the default, because the service doesn't
 * store whether the agent or the app has set it.
 */
export function rememberLoadedMask(store: Lcv3Store): void {
  const { data } = store.listing
  const { maskLocation } = data.location
  if (maskLocation !== null && maskLocation !== isMaskedByDefault(data, data.property.typeGroup)) {
    rememberMaskChoice(store, maskLocation)
  }
}

/**
 * Returns whether to hide the exact location when the listing moves to another building. A location hidden by the agent
 * stays hidden. Otherwise, the default applies.
 */
export function maskForNewBuilding(store: Lcv3Store, typeGroup: string | null): boolean {
  if (!agentChoices.get(store)) agentChoices.delete(store)
  return agentChoices.has(store) || isMaskedByDefault(store.listing.data, typeGroup)
}

/** Returns whether to hide the exact location after the agent has changed the property type but kept the building. */
export const maskForType = (store: Lcv3Store, typeGroup: string | null): boolean =>
  agentChoices.get(store) ?? isMaskedByDefault(store.listing.data, typeGroup)

/** Returns the project's address that has the listing's postal code. */
export const addressOf = ({ app, listing: { data } }: Lcv3Store) =>
  app.projectDetail?.addresses?.find(
    ({ postal_code }) => data.location.postalCode && String(postal_code) === data.location.postalCode
  )

/** Whether the headline or description names the exact address. */
export function textsRevealAddress(store: Lcv3Store): boolean {
  const { location, localizedHeadline, localizedDescription } = store.listing.data
  const { street_no: number = location.streetNumber, street_name: street = location.streetName1 } =
    addressOf(store) ?? {}
  const house = `${number ?? ''} ${street ?? ''}`
  return /\d/.test(house) && isAddressIn([localizedHeadline, localizedDescription], house)
}
