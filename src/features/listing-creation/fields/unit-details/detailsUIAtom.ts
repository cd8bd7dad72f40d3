/*
 * Gathers what the details step shows in one derived atom. Visibility comes from `flagsAtom`,
 * values come from the listing draft, and the build profile decides the minimum floor size and how
 * the land area is converted. Missing answers become null. The combined object is new after each
 * change, so components should take single properties from it, for example through
 * `detailsMember`.
 */
import { type Atom, atom } from 'jotai'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily, listingAtom } from '../../flow/draftAtoms'
import { fieldsVisibilityAtom } from '../../flow/visibilityAtoms'
import { propertyAtom } from '../useAtomProperty'
import { codesOf } from './codeLists'
import { shownLand } from './landArea'
import { minimumFloorSizes } from './validateUseCases'

/** A separate atom, so that the array keeps its identity until the selection changes. */
const furnishingDetailsAtom = atom(get => codesOf(get(draftFieldFamily('unitDetailsFurnishingDetails'))))

/**
 * Depends on the visibility alone, so a change to the draft doesn't recompute these flags unless
 * it changes which fields are visible. The flags joined with `||` are for groups of fields, and a
 * group is visible as soon as one of its fields is: a land width alone is enough for
 * `isSizeVisible`.
 */
const flagsAtom = atom(get => {
  const visibility = get(fieldsVisibilityAtom)
  return {
    isRoomVisible:
      visibility.isBedroomVisible ||
      visibility.isBathroomVisible ||
      visibility.isExtraroomVisible ||
      visibility.isRoomTypeVisible ||
      visibility.isUnitDetailsRoomSizeValueVisible ||
      visibility.isHdbTypeVisible,
    isSizeVisible:
      visibility.isUnitDetailsFloorSizeValueVisible ||
      visibility.isUnitDetailsFloorWidthValueVisible ||
      visibility.isUnitDetailsLandSizeUomVisible ||
      visibility.isUnitDetailsLandWidthValueVisible,
    isFloorLevelVisible: visibility.isFloorLevelVisible,
    isUnitNumberVisible:
      visibility.isAddressUnitVisible || visibility.isAddressFloorVisible || visibility.isAddressBlockVisible,
    isNumberOfFloorVisible: visibility.isNumberOfFloorVisible,
    isSellerInfoVisible: visibility.isSellerInfoVisible,
    isTenancyVisible: visibility.isTenancyVisible,
    isParkingVisible: visibility.isParkingVisible,
    isBuildingDetailsVisible: visibility.isBuildingDetailsVisible,
    isElectricityVisible: visibility.isElectricityVisible,
    isLiftVisible: visibility.isLiftVisible,

    isBedroomVisible: visibility.isBedroomVisible,
    isBathroomVisible: visibility.isBathroomVisible,
    isExtraroomVisible: visibility.isExtraroomVisible,
    isRoomSizeVisible: visibility.isUnitDetailsRoomSizeValueVisible,
    isFloorSizeVisible: visibility.isUnitDetailsFloorSizeValueVisible,
    isLandAreaUnitVisible: visibility.isUnitDetailsLandSizeUomVisible,
    isParkingFeeVisible: visibility.isParkingFeeVisible,
    isFurnishingVisible: visibility.isFurnishingVisible,
    isConditionVisible: visibility.isConditionVisible,
    isAirConVisible: visibility.isAirConVisible
  }
})

/** Data that the details step shows. Subscribe to single properties with `useAtomProperty` or `detailsMember`. */
export const detailsUIAtom = atom(get => {
  // Can be absent, hence the `?.` and `?? null` below, which give the UI one value for "no
  // answer". `numberOfFloor` uses `||` instead, so that 0 counts as missing too: with 0 in
  // `projectFloors` and 12 in the derived total it shows 12, and with neither a dash.
  const draft = get(listingAtom)
  const profile = get(buildProfileAtom)
  // The stored area can't be shown as it is: in Thailand, 1760 square metres with `rai` as the
  // shown unit must appear as 1.1 rai. Other markets get the stored size and unit.
  const land = draft && shownLand(draft, profile)
  return {
    ...get(flagsAtom),
    /** The number of floors can't be changed if the building is a project from the search. */
    isNumberOfFloorEditable: !draft?.projectIsVerified,

    bedroom: draft?.unitDetailsBedrooms ?? null,
    bathroom: draft?.unitDetailsBathrooms ?? null,
    extraroom: draft?.unitDetailsExtrarooms ?? null,
    roomSize: draft?.unitDetailsRoomSizeValue ?? null,
    floorSize: draft?.unitDetailsFloorSizeValue ?? null,
    floorSizeMinValue: minimumFloorSizes[profile],
    /** Land area, in the unit shown to the agent. */
    landArea: land?.size ?? null,
    landAreaUnit: land?.unit ?? null,
    numberOfFloor: String(draft?.projectFloors || draft?.projectDerivedInfoTotalFloors || '-'),

    sellerResidency: draft?.unitDetailsSellerResidency ?? null,
    sellerQuotaSpr: draft?.unitDetailsQuotaSpr ?? null,
    sellerQuotaEthnic: draft?.unitDetailsQuotaEthnic ?? null,

    maxTenant: draft?.unitDetailsMaxTenants ?? null,
    isOwnerStaying: draft?.unitDetailsOwnerStays ?? null,
    arePetsAllowed: draft?.unitDetailsPetFriendly ?? null,
    isWifiIncluded: draft?.unitDetailsWifiIncluded ?? null,
    areUtilitiesIncluded: draft?.unitDetailsUtilitiesIncluded ?? null,
    areVisitorsAllowed: draft?.unitDetailsVisitorsAllowed ?? null,

    furnishing: draft?.unitDetailsFurnishing ?? null,
    furnishingDetails: get(furnishingDetailsAtom),
    condition: draft?.unitDetailsCondition ?? null,
    airCon: draft?.unitDetailsCentralAirconHours ?? null,

    ramp: draft?.unitDetailsRamp ?? null,
    floorLoadingCapacity: draft?.unitDetailsFloorLoadingCapacity ?? null,
    electricityPhase: draft?.unitDetailsElectricityPhase ?? null,
    electricitySupply: draft?.unitDetailsElectricitySupply ?? null,
    liftCargo: draft?.unitDetailsLiftCargo ?? null,
    liftPassenger: draft?.unitDetailsLiftTotalPassenger ?? null,
    liftCapacity: draft?.unitDetailsLiftCapacity ?? null,
    parking: draft?.unitDetailsParkingSpots ?? null,
    parkingFee: draft?.parkingFee ?? null
  }
})

/**
 * Derived from the atom, so a property added there is available to `detailsMember` with its type
 * and without a second declaration.
 */
type DetailsUI = typeof detailsUIAtom extends Atom<infer R> ? R : never

/**
 * The type follows the name: `detailsMember('landArea')` is an atom of `number | null`, and an
 * unknown name doesn't compile.
 */
export const detailsMember = <M extends keyof DetailsUI>(name: M): Atom<DetailsUI[M]> =>
  propertyAtom(detailsUIAtom, name)
