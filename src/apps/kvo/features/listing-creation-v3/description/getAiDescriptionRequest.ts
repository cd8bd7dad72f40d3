import { COUNTRY } from '../../../base/constants/build'
import { TenancyType } from '../../../base/constants/listingCodes'
import { factsOf } from '../rules/facts'
import { addressOf } from '../rules/locationMask'
import type { Lcv3Store } from '../store/Lcv3Store'
import { getPropertyTypeCodeForAIDescription } from './propertyTypeNames'

const join = (entries: readonly { description: string }[]) =>
  entries.length > 0 ? entries.map(({ description }) => description).join(',') : undefined

/** Returns the listing's address, without the street number if the agent hides the exact location. */
function getAddress(store: Lcv3Store, isMasked: boolean): string {
  const address = addressOf(store)
  return address
    ? [!isMasked && address.street_no, address.street_name, address.country].filter(Boolean).join(', ')
    : ''
}

/** Returns a latitude or longitude, rounded to three decimals (about 100 m) if the agent hides the exact location. */
const getPosition = (degrees: number | null, isMasked: boolean) =>
  degrees === null ? undefined : isMasked ? Number(degrees.toFixed(3)) : degrees

/** Returns the name of the property type. For a room for rent, it includes the room, as in "Room (Condominium)". */
function getPropertyType(store: Lcv3Store): string | undefined {
  const { type, isRoom, isForRent } = factsOf(store)
  const name = getPropertyTypeCodeForAIDescription(COUNTRY, type)
  if (!name || !isRoom || !isForRent) return name
  const { roomType } = store.listing.data.propertyUnit
  const room = store.referenceData.roomTypes?.find(({ code }) => code === roomType)?.description ?? 'Room'
  return `${room} (${name})`
}

/** Returns the listing's data for the AI service. Undefined properties are not sent. */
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
