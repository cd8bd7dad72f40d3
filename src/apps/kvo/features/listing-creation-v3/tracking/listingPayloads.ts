import { countWords } from '@feature/listing-creation/fields/description/countWords'
import { FeatureSource, ListingType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingFeature } from '../store/ListingData'
import { commonPayload, describeType, inLowerCase, propertyKind, yesNoOrNull, yesOrNo } from './payloadFields'

export const getModuleLandingPayload = (store: Lcv3Store) => ({
  listing_status: store.listing.data.statusCode,
  ...commonPayload(store)
})

export function getListingTypeEventPayload(store: Lcv3Store) {
  const { typeCode, rentalType, leaseTermCode, dates, propertyUnit } = store.listing.data
  const date = typeCode === ListingType.Rent ? dates.available : propertyUnit.tenancy.tenantedUntilDate
  return {
    type: propertyKind(store),
    intent: inLowerCase(typeCode),
    scope: inLowerCase(rentalType),
    availability: date && date.unix * 1000 > Date.now() ? String(date.unix) : 'immediate',
    lease_term: leaseTermCode,
    ...commonPayload(store)
  }
}

export function getLocationEventPayload(store: Lcv3Store) {
  const { app, listing, referenceData } = store
  const { isCommercial, location, property } = listing.data
  const tenures = isCommercial ? referenceData.tenureCommercial : referenceData.tenureResidential
  const hasChoice = (app.projectDetail?.addresses?.length ?? 0) > 1
  return {
    intent: propertyKind(store),
    temp_location: yesOrNo(listing.isTemporaryProperty),
    approx_location: yesOrNo(location.maskLocation === true),
    location: property.name,
    district: location.districtCode,
    street: location.streetName1,
    postal_code_type: listing.isTemporaryProperty ? 'text' : hasChoice ? 'dropdown' : 'fixed',
    postal_code: location.postalCode,
    ...describeType(store),
    tenure: tenures?.find(({ code }) => code === property.tenureCode)?.description ?? null,
    top: property.topYear,
    ...commonPayload(store)
  }
}

const featuresFrom = (features: readonly ListingFeature[], source: ListingFeature['source']) =>
  features.filter(feature => feature.source === source).map(({ description }) => description)

export function getUnitDetailsEventPayload(store: Lcv3Store) {
  const { isCommercial, sizes, propertyUnit: unit, location } = store.listing.data
  const floorArea = sizes.floorArea[0]?.value ?? null
  return {
    bedroom: sizes.bedrooms.value,
    bathroom: sizes.bathrooms.value,
    room_type: unit.roomType,
    room_size: floorArea,
    type: propertyKind(store),
    ...describeType(store),
    HDB_type: unit.hdbTypeCode,
    max_tenants: unit.maxTenants,
    allowed_gender: unit.tenantGender,
    owner_staying: yesNoOrNull(unit.ownerStays),
    cooking_rule: unit.cookingType,
    pets: yesNoOrNull(unit.petFriendly),
    room_features: featuresFrom(unit.features, FeatureSource.RoomRentalFeatures),
    accept_all_races: yesNoOrNull(unit.diversityFriendly),
    floor_size: floorArea,
    land_area: sizes.landArea[0]?.value ?? null,
    seller_residency: unit.sellerResidency,
    spr_quote_restriction: yesNoOrNull(unit.quotaSpr),
    ethnic_quota_restriction: yesNoOrNull(unit.quotaEthnic),
    floor_level: unit.floorLevelCode,
    unit_number: location.unit,
    unit_features: featuresFrom(unit.features, FeatureSource.UnitFeatures),
    furnishing: isCommercial ? null : unit.furnishingCode,
    furnishing_features: featuresFrom(unit.features, FeatureSource.FurnishingFeatures),
    condition: isCommercial ? unit.furnishingCode : null,
    ramps: yesNoOrNull(unit.ramp),
    high_ceiling: yesNoOrNull(unit.isHighCeiling),
    floor_loading_category: unit.floorLoadingCategory,
    floor_loading_capacity: unit.floorLoading,
    property_use: unit.propertyUses.map(({ description }) => description),
    electricity_phase: unit.electricityPhase,
    electricity_supply: unit.electricitySupply,
    parking_spots: unit.parkingSpaces,
    parking_fees: unit.parkingFees,
    cargo_lifts: unit.liftCargo,
    passenger_lifts: unit.liftPassenger,
    lift_capacity: unit.liftCapacity,
    ...commonPayload(store)
  }
}

export function getDescriptionEventPayload(store: Lcv3Store) {
  const { events, experiments, listing } = store
  const { totalAttempts, remainingAttempts } = experiments.aiDescription
  const text = listing.data.localizedDescription ?? ''
  return {
    autofill_used: yesOrNo(events.isAiDescriptionAutofillUsed),
    autofill_attempts: events.aiDescriptionAutofillAttempts,
    autofill_slots: totalAttempts,
    autofill_attempts_remaining: remainingAttempts,
    autofill_limit_reached: yesOrNo(remainingAttempts === 0),
    character_count: text.length,
    word_count: countWords(text),
    ...commonPayload(store)
  }
}
