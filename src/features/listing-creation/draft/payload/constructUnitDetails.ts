import { FieldName } from '@core/database/FieldName'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey as Key } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { CentralAirconMap } from './constants'
import { constructUnitDimensions } from './constructUnitDimensions'
import type { PayloadSource } from './PayloadSource'
import { RepositoryHelpers } from './RepositoryHelpers'

type UnitDetails = NonNullable<ListingPayload['unitDetails']>

/** The land sub-types that have a title of their own, by category. */
const titledLand: Readonly<Record<string, readonly string[]>> = {
  C: ['BLAND', 'CLAND', 'ILAND', 'ALAND', 'RLAND'],
  R: ['BLAND', 'RLAND']
}

export function constructUnitDetails(source: PayloadSource, landAreaUnit: string | undefined): UnitDetails {
  const { draft, visibility } = source
  const { isBuildingDetailsVisible, isElectricityVisible, isSellerInfoVisible } = visibility
  return {
    configuration: constructUnitConfiguration(source),
    rentalType: source.valueOf(FieldName.UnitDetailsRentalType, draft.unitDetailsRentalType, Key.RentalType),
    roomType: source.valueOf(FieldName.UnitDetailsRoomType, draft.unitDetailsRoomType),
    dimensions: constructUnitDimensions(source, landAreaUnit),
    hdbTypeCode: source.valueOf(FieldName.UnitDetailsHdbTypeCode, draft.unitDetailsHdbTypeCode),
    floorLevel: source.valueOf(FieldName.UnitDetailsFloorLevel, draft.unitDetailsFloorLevel),
    directionCode: source.valueOf(FieldName.Direction, draft.direction),
    isAvailableNow: draft.unitDetailsIsAvailableNow ?? (source.isUpdate ? null : undefined),

    titleType: coded(source.valueOf(FieldName.TitleType, draft.titleType, Key.TitleType)),
    landTitleType: landTitleType(source),
    isBumiLot: isBumiLot(source),

    furnishing: source.valueOf(FieldName.UnitDetailsFurnishing, draft.unitDetailsFurnishing, Key.Furnishing),
    furnishingDetails: codes(source, FieldName.UnitDetailsFurnishing, draft.unitDetailsFurnishingDetails),
    features: codes(source, FieldName.UnitDetailsFeatures, draft.unitDetailsFeatures),
    condition: source.valueOf(FieldName.UnitDetailsCondition, draft.unitDetailsCondition, Key.Condition),
    propertyUse: codes(source, FieldName.UnitDetailsPropertyUse, draft.unitDetailsPropertyUse),

    ...constructUnitTenancy(source),
    ...constructUnitDetailsLift(source),
    electricity: {
      supply: source.valueOf(
        FieldName.UnitDetailsElectricitySupply,
        draft.unitDetailsElectricitySupply,
        Key.ElectricitySupply,
        isElectricityVisible
      ),
      phase: source.valueOf(
        FieldName.UnitDetailsElectricityPhase,
        draft.unitDetailsElectricityPhase,
        Key.ElectricityPhase,
        isElectricityVisible
      )
    },
    ...centralAircon(source),
    parkingSpots: source.valueOf(
      FieldName.UnitDetailsParkingSpots,
      draft.unitDetailsParkingSpots,
      Key.Parking,
      visibility.isParkingVisible
    ),

    ...each(source, isBuildingDetailsVisible, [
      ['floorLoadingCapacity', FieldName.UnitDetailsFloorLoadingCapacity, Key.FloorLoadingCapacity],
      ['floorLoadingCategory', FieldName.UnitDetailsFloorLoadingCategory],
      ['isHighCeiling', FieldName.UnitDetailsIsHighCeiling],
      ['ramp', FieldName.UnitDetailsRamp, Key.Ramp]
    ]),
    ceilingHeight: source.valueOf(
      FieldName.UnitDetailsIsHighCeiling,
      draft.unitDetailsCeilingHeight,
      undefined,
      isBuildingDetailsVisible
    ),
    ...each(source, isSellerInfoVisible, [
      ['sellerResidency', FieldName.UnitDetailsSellerResidency, Key.SellerResidency],
      ['quotaEthnic', FieldName.UnitDetailsQuotaEthnic, Key.SellerEthnicQuota],
      ['quotaSpr', FieldName.UnitDetailsQuotaSpr, Key.SellerSprQuota]
    ]),
    sellerEthnic: source.valueOf(
      FieldName.UnitDetailsSellerResidency,
      draft.unitDetailsSellerEthnic,
      undefined,
      isSellerInfoVisible
    )
  }
}

type OwnField = Extract<FieldName, keyof PayloadSource['draft']>

/** Fields that show as a group. */
function each(
  source: PayloadSource,
  isVisible: boolean | undefined,
  members: readonly (readonly [member: string, field: OwnField, key?: Key])[]
): UnitDetails {
  return Object.fromEntries(
    members.map(([member, field, key]) => [member, source.valueOf<unknown>(field, source.draft[field], key, isVisible)])
  )
}

const coded = (code: string | null | undefined) => (code === undefined ? undefined : { code })

/** In an update, an empty list takes the old codes away. */
function codes(source: PayloadSource, field: FieldName, joined: string | null) {
  const said = source.valueOf(field, RepositoryHelpers.stringToArray(joined))
  return said === null ? [] : said
}

/** A studio has -1 bedrooms. */
function constructUnitConfiguration({ draft, visibility, isUpdate }: PayloadSource): UnitDetails['configuration'] {
  const count = (isVisible: boolean | undefined, value: number | null) =>
    (isVisible ? value : null) ?? (isUpdate ? null : undefined)
  return {
    bedrooms: count(visibility.isBedroomVisible, draft.unitDetailsBedrooms === 0 ? -1 : draft.unitDetailsBedrooms),
    bathrooms: count(visibility.isBathroomVisible, draft.unitDetailsBathrooms),
    extrarooms: count(visibility.isExtraroomVisible, draft.unitDetailsExtrarooms)
  }
}

function constructUnitDetailsLift({ draft, visibility, isUpdate }: PayloadSource): UnitDetails {
  if (!visibility.isLiftVisible) return { lift: isUpdate ? null : undefined }
  const nothing = isUpdate ? null : undefined
  return {
    lift: {
      cargo: draft.unitDetailsLiftCargo ?? nothing,
      totalPassenger: draft.unitDetailsLiftTotalPassenger ?? nothing,
      capacity: draft.unitDetailsLiftCapacity ?? nothing
    }
  }
}

const tenancy = {
  maxTenants: 'unitDetailsMaxTenants',
  tenantGender: 'unitDetailsTenantGender',
  ownerStays: 'unitDetailsOwnerStays',
  cookingType: 'unitDetailsCookingType',
  petFriendly: 'unitDetailsPetFriendly',
  wifiIncluded: 'unitDetailsWifiIncluded',
  utilitiesIncluded: 'unitDetailsUtilitiesIncluded',
  visitorsAllowed: 'unitDetailsVisitorsAllowed'
} as const

function constructUnitTenancy({ draft, visibility, isUpdate }: PayloadSource): UnitDetails {
  const terms = Object.entries(tenancy).map(([member, field]) => [
    member,
    (visibility.isTenancyVisible ? draft[field] : null) ?? (isUpdate ? null : undefined)
  ])
  const isOpenToAll = visibility.isTenantEligibilityVisible ? draft.unitDetailsTenantEligibility : false
  return { ...Object.fromEntries(terms), tenantEligibility: isOpenToAll ?? false }
}

function landTitleType(source: PayloadSource) {
  const { projectCategoryTypeCode: category, propertySubType, landTitleType: code } = source.draft
  const isTitled = titledLand[category ?? '']?.includes(propertySubType ?? '')
  if (!source.visibility.isLandTitleTypeVisible || !isTitled) return undefined
  return source.isEditable(FieldName.LandTitleType, Key.LandTitleType) ? { code } : undefined
}

function isBumiLot({ draft, visibility }: PayloadSource): boolean | null | undefined {
  if (!visibility.isBumiLotVisible) return undefined
  const answer = draft.bumiLot?.trim()
  return answer === 'true' ? true : answer === 'false' ? false : null
}

/** An agent who prefers not to say how long it runs says nothing of whether there is any, either. */
function centralAircon(source: PayloadSource): UnitDetails {
  const { unitDetailsCentralAirconHours: hours, unitDetailsCentralAircon: stored } = source.draft
  const said = source.valueOf(FieldName.UnitDetailsCentralAirconHours, hours, Key.Airconditioning)
  if (!hours || !said) {
    const flag = source.valueOf(FieldName.UnitDetailsCentralAirconHours, stored, Key.Airconditioning)
    return { centralAircon: flag, centralAirconHours: said }
  }
  return { centralAircon: hours in CentralAirconMap ? CentralAirconMap[hours] : stored, centralAirconHours: hours }
}
