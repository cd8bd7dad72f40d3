import { COUNTRY } from '../../../base/constants/build'
import { TenancyType } from '../../../base/constants/listingCodes'
import { factsOf } from '../rules/facts'
import { addressOf } from '../rules/locationMask'
import type { Lcv3Store } from '../store/Lcv3Store'
import { getPropertyTypeCodeForAIDescription } from './propertyTypeNames'

const join = (entries: readonly { description: string }[]) =>
  entries.length > 0 ? entries.map(({ description }) => description).join(',') : undefined

/** Masked addresses leave out the street number. */
function getAddress(store: Lcv3Store, isMasked: boolean): string {
  const address = addressOf(store)
  return address
    ? [!isMasked && address.street_no, address.street_name, address.country].filter(Boolean).join(', ')
    : ''
}

/** Masked positions are rounded to three decimals, about 100 m. */
const getPosition = (degrees: number | null, isMasked: boolean) =>
  degrees === null ? undefined : isMasked ? Number(degrees.toFixed(3)) : degrees

/** Names a room for rent as such, as in "Room (Condominium)". */
function getPropertyType(store: Lcv3Store): string | undefined {
  const { type, isRoom, isForRent } = factsOf(store)
  const name = getPropertyTypeCodeForAIDescription(COUNTRY, type)
  if (!name || !isRoom || !isForRent) return name
  const { roomType } = store.listing.data.propertyUnit
  const room = store.referenceData.roomTypes?.find(({ code }) => code === roomType)?.description ?? 'Room'
  return `${room} (${name})`
}

/** Everything that the AI knows about the listing. Undefined members are not sent. */
export function getAiDescriptionRequest(store: Lcv3Store) {
  const { sizes, property, typeCode, location, propertyUnit } = store.listing.data
  const [floor] = sizes.floorArea
  const [land] = sizes.landArea
  const { tenancy } = propertyUnit
  const isMasked = location.maskLocation === true
  return {
    bedroom: sizes.bedrooms.value || 0,
    bathroom: sizes.bathrooms.value || 0,
    address: getAddress(store, isMasked),
    amenities: store.globals.formatMessage({ id: 'ai_description_generator.amenities' }),
    saleType: typeCode ?? '',
    latitude: getPosition(location.latitude, isMasked),
    longitude: getPosition(location.longitude, isMasked),
    propertyType: getPropertyType(store),
    diversityFriendly: propertyUnit.diversityFriendly === true,
    availability: tenancy.value === TenancyType.Tenanted ? tenancy.tenantedUntilDate?.date : null,
    selectedProjectAmenities: join(property.amenities),
    selectedFeatures: join(propertyUnit.features),
    area: floor?.value || land?.value || undefined,
    areaType: floor?.unit || land?.unit || undefined
  }
}

export type AiDescriptionRequest = ReturnType<typeof getAiDescriptionRequest>
