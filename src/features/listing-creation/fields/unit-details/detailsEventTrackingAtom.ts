/*
 * Builds the data of the `select_unit_details` tracking event from the current draft.
 * `createStepTracking` gets the event name and a function that reads the draft and the listing
 * type through `get`. Plain values go out as stored and are undefined without a draft, while
 * yes/no answers and code lists pass through the two helpers first.
 */
import { listingAtom } from '../../flow/draftAtoms'
import { createStepTracking, trackedListingTypeAtom } from '../../flow/stepTracking'

/**
 * Keeps an unanswered question apart from a "no": `false` gives `no`, while null gives undefined.
 */
const yesOrNo = (value: boolean | null | undefined) =>
  value === null || value === undefined ? undefined : value ? 'yes' : 'no'
/**
 * Turns `TV,BED` into `['TV', 'BED']`. A missing list stays undefined and doesn't become an empty
 * array as with `codesOf`.
 */
const listOf = (codes: string | null | undefined) => codes?.split(',')

/**
 * Numbers keep the draft's own coding, so `bedroom` is -1 for a studio and 0 for no answer.
 * Property type and subtype are sent as texts, not as codes.
 */
export const detailsEventTrackingAtom = createStepTracking('select_unit_details', get => {
  const draft = get(listingAtom)
  // The listing type data comes first, so a field below with the same key would win.
  return {
    ...get(trackedListingTypeAtom),
    bedroom: draft?.unitDetailsBedrooms,
    bathroom: draft?.unitDetailsBathrooms,
    extra_room: draft?.unitDetailsExtrarooms,
    room_type: draft?.unitDetailsRoomType,
    room_size: draft?.unitDetailsRoomSizeValue,
    property_type: draft?.projectPropertyTypeText,
    property_subtype: draft?.projectPropertySubTypeText,
    HDB_type: draft?.unitDetailsHdbTypeCode,
    max_tenants: draft?.unitDetailsMaxTenants,
    allowed_gender: draft?.unitDetailsTenantGender,
    owner_staying: yesOrNo(draft?.unitDetailsOwnerStays),
    cooking_rule: draft?.unitDetailsCookingType,
    pets: yesOrNo(draft?.unitDetailsPetFriendly),
    accept_all_races: yesOrNo(draft?.unitDetailsTenantEligibility),
    floor_size: draft?.unitDetailsFloorSizeValue,
    land_area: draft?.unitDetailsLandSizeValue,
    seller_residency: draft?.unitDetailsSellerResidency,
    seller_ethnicity: draft?.unitDetailsSellerEthnic,
    spr_quote_restriction: yesOrNo(draft?.unitDetailsQuotaSpr),
    ethnic_quota_restriction: yesOrNo(draft?.unitDetailsQuotaEthnic),
    floor_level: draft?.unitDetailsFloorLevel,
    unit_number: draft?.locationAddressUnit,
    unit_features: listOf(draft?.unitDetailsFeatures),
    furnishing: draft?.unitDetailsFurnishing,
    furnishing_features: listOf(draft?.unitDetailsFurnishingDetails),
    condition: draft?.unitDetailsCondition,
    ramps: yesOrNo(draft?.unitDetailsRamp),
    high_ceiling: yesOrNo(draft?.unitDetailsIsHighCeiling),
    floor_loading_category: draft?.unitDetailsFloorLoadingCategory,
    floor_loading_capacity: draft?.unitDetailsFloorLoadingCapacity,
    property_use: listOf(draft?.unitDetailsPropertyUse),
    electricity_phase: draft?.unitDetailsElectricityPhase,
    electricity_supply: draft?.unitDetailsElectricitySupply,
    parking_spots: draft?.unitDetailsParkingSpots,
    parking_fees: draft?.parkingFee,
    cargo_lifts: draft?.unitDetailsLiftCargo,
    passenger_lifts: draft?.unitDetailsLiftTotalPassenger,
    lift_capacity: draft?.unitDetailsLiftCapacity,
    airconditioning: yesOrNo(draft?.unitDetailsCentralAircon)
  }
})
