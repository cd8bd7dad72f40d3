import { COUNTRY } from '../../../base/constants/build'
import { TenancyType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import { getPropertyTypeCodeForAIDescription } from './propertyTypeNames'

const join = (entries: readonly { description: string }[]) =>
  entries.length > 0 ? entries.map(({ description }) => description).join(',') : undefined

function getAddress({ app, listing }: Lcv3Store): string {
  const { postalCode } = listing.data.location
  const address = app.projectDetail?.addresses?.find(
    ({ postal_code }) => postalCode && String(postal_code) === postalCode
  )
  return address ? [address.street_no, address.street_name, address.country].filter(Boolean).join(', ') : ''
}

/** What the texts are written from. Members without a value are not sent. */
export function getAiDescriptionRequest(store: Lcv3Store) {
  const { sizes, property, typeCode, location, propertyUnit } = store.listing.data
  const [floor] = sizes.floorArea
  const [land] = sizes.landArea
  const { tenancy } = propertyUnit
  return {
    bedroom: sizes.bedrooms.value || 0,
    bathroom: sizes.bathrooms.value || 0,
    address: getAddress(store),
    amenities: store.globals.formatMessage({ id: 'ai_description_generator.amenities' }),
    saleType: typeCode ?? '',
    latitude: location.latitude ?? undefined,
    longitude: location.longitude ?? undefined,
    propertyType: getPropertyTypeCodeForAIDescription(COUNTRY, property.typeCode),
    diversityFriendly: propertyUnit.diversityFriendly === true,
    availability: tenancy.value === TenancyType.Tenanted ? tenancy.tenantedUntilDate?.date : null,
    selectedProjectAmenities: join(property.amenities),
    selectedFeatures: join(propertyUnit.features),
    area: floor?.value || land?.value || undefined,
    areaType: floor?.unit || land?.unit || undefined
  }
}

export type AiDescriptionRequest = ReturnType<typeof getAiDescriptionRequest>
