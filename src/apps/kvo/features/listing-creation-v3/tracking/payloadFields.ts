import { childrenOf, optionsIn } from '../rules/groups'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { Option } from '../store/ReferenceData'

// Payload properties shared by the events of several steps.

export const yesOrNo = (value: boolean) => (value ? 'yes' : 'no')

/** Returns "yes" or "no", or null if the agent hasn't answered. */
export const yesNoOrNull = (value: boolean | null) => (value === null ? null : yesOrNo(value))

export const propertyKind = ({ listing }: Lcv3Store) => (listing.data.isCommercial ? 'commercial' : 'residential')

export const inLowerCase = (code: string | null) => code?.toLowerCase() ?? null

/** A listing has no ID until its draft is saved. */
export const listingIdPayload = ({ listing }: Lcv3Store) => (listing.data.id ? { listing_id: listing.data.id } : {})

export const commonPayload = (store: Lcv3Store) => ({ listing_creation_flow: 'v3', ...listingIdPayload(store) })

const find = (options: readonly Option[], code: string | null) => options.find(option => option.code === code) ?? null

export function getPropertyTypeAndSubType(store: Lcv3Store) {
  const { typeGroup, typeCode } = store.listing.data.property
  const types = optionsIn(store, 'propertyTypes')
  return { propertyType: find(types, typeGroup), propertySubType: find(childrenOf(types, typeGroup), typeCode) }
}

export function describeType(store: Lcv3Store) {
  const { propertyType, propertySubType } = getPropertyTypeAndSubType(store)
  return {
    property_type: propertyType?.description ?? null,
    property_subtype: propertySubType?.description ?? null
  }
}
