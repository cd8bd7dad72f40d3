import { isAddressIn } from '@feature/listing-creation/draft/isAddressIn'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData } from '../store/ListingData'
import { buildingOf } from './formerAnswers'

/** Whether the agent wants to hide the exact location, by building. The latest choice comes last. */
const agentChoices = new WeakMap<Lcv3Store, Map<string, boolean>>()

const keyOf = ({ listing }: Lcv3Store) => JSON.stringify([listing.data.isCommercial, buildingOf(listing)])

/** Landed houses and commercial property hide their exact location by default. */
const isMaskedByDefault = ({ isCommercial }: ListingData, typeGroup: string | null) =>
  typeGroup === 'L' || isCommercial === true

export function rememberMaskChoice(store: Lcv3Store, isMasked: boolean): void {
  const choices = agentChoices.get(store) ?? new Map<string, boolean>()
  choices.delete(keyOf(store))
  agentChoices.set(store, choices.set(keyOf(store), isMasked))
}

/** Whether the agent's latest choice, in any building, was to hide the exact location. */
export const hasAgentHiddenLocation = (store: Lcv3Store): boolean =>
  [...(agentChoices.get(store)?.values() ?? [])].at(-1) === true

/**
 * Treats a loaded `maskLocation` as the agent's choice if it differs from the default, because the service doesn't
 * store whether the agent or the app has set it. Hiding a building that the agent has shown is a choice, too.
 */
export function rememberLoadedMask(store: Lcv3Store): void {
  const { data } = store.listing
  const { maskLocation } = data.location
  const wasShown = agentChoices.get(store)?.get(keyOf(store)) === false
  if (maskLocation !== null && maskLocation !== (isMaskedByDefault(data, data.property.typeGroup) && !wasShown)) {
    rememberMaskChoice(store, maskLocation)
  }
}

/**
 * Returns whether to hide the exact location when the listing moves to another building. A location hidden by the agent
 * stays hidden. Otherwise, the default applies.
 */
export const maskForNewBuilding = (store: Lcv3Store, typeGroup: string | null): boolean =>
  hasAgentHiddenLocation(store) || isMaskedByDefault(store.listing.data, typeGroup)

/** Returns whether to hide the exact location after the agent has changed the property type but kept the building. */
export const maskForType = (store: Lcv3Store, typeGroup: string | null): boolean =>
  agentChoices.get(store)?.get(keyOf(store)) ?? maskForNewBuilding(store, typeGroup)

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
