import { type Atom, atom } from 'jotai'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily, listingAtom } from '../../flow/draftAtoms'
import { fieldsVisibilityAtom } from '../../flow/visibilityAtoms'
import { propertyAtom } from '../useAtomProperty'
import { codesOf } from './codeLists'
import { shownLand } from './landArea'
import { minimumFloorSizes } from './validateUseCases'

/** A separate atom, so that the list keeps its identity until other details are chosen. */
const furnishingDetailsAtom = atom(get => codesOf(get(draftFieldFamily('unitDetailsFurnishingDetails'))))

const flagsAtom = atom(get => {
  const is = get(fieldsVisibilityAtom)
  return {
    isRoomVisible:
      is.isBedroomVisible ||
      is.isBathroomVisible ||
      is.isExtraroomVisible ||
      is.isRoomTypeVisible ||
      is.isUnitDetailsRoomSizeValueVisible ||
      is.isHdbTypeVisible,
    isSizeVisible:
      is.isUnitDetailsFloorSizeValueVisible ||
      is.isUnitDetailsFloorWidthValueVisible ||
      is.isUnitDetailsLandSizeUomVisible ||
      is.isUnitDetailsLandWidthValueVisible,
    isFloorLevelVisible: is.isFloorLevelVisible,
    isUnitNumberVisible: is.isAddressUnitVisible || is.isAddressFloorVisible || is.isAddressBlockVisible,
    isNumberOfFloorVisible: is.isNumberOfFloorVisible,
    isSellerInfoVisible: is.isSellerInfoVisible,
    isTenancyVisible: is.isTenancyVisible,
    isParkingVisible: is.isParkingVisible,
    isBuildingDetailsVisible: is.isBuildingDetailsVisible,
    isElectricityVisible: is.isElectricityVisible,
    isLiftVisible: is.isLiftVisible,

    isBedroomVisible: is.isBedroomVisible,
    isBathroomVisible: is.isBathroomVisible,
    isExtraroomVisible: is.isExtraroomVisible,
    isRoomSizeVisible: is.isUnitDetailsRoomSizeValueVisible,
    isFloorSizeVisible: is.isUnitDetailsFloorSizeValueVisible,
    isLandAreaUnitVisible: is.isUnitDetailsLandSizeUomVisible,
    isParkingFeeVisible: is.isParkingFeeVisible,
    isFurnishingVisible: is.isFurnishingVisible,
    isConditionVisible: is.isConditionVisible,
    isAirConVisible: is.isAirConVisible
  }
})

/** What the step shows. Components subscribe to single members with `useAtomProperty` or `detailsMember`. */
export const detailsUIAtom = atom(get => {
  const draft = get(listingAtom)
  const profile = get(buildProfileAtom)
  const land = draft && shownLand(draft, profile)
  return {
    ...get(flagsAtom),
    /** A known project supplies its number of floors. */
    isNumberOfFloorEditable: !draft?.projectIsVerified,

    bedroom: draft?.unitDetailsBedrooms ?? null,
    bathroom: draft?.unitDetailsBathrooms ?? null,
    extraroom: draft?.unitDetailsExtrarooms ?? null,
    roomSize: draft?.unitDetailsRoomSizeValue ?? null,
    floorSize: draft?.unitDetailsFloorSizeValue ?? null,
    floorSizeMinValue: minimumFloorSizes[profile],
    /** In the unit shown to the agent. */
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

type DetailsUI = typeof detailsUIAtom extends Atom<infer R> ? R : never

export const detailsMember = <M extends keyof DetailsUI>(name: M): Atom<DetailsUI[M]> =>
  propertyAtom(detailsUIAtom, name)
