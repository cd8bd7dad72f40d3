import { BuildProfile } from '@platform/BuildProfile'
import { FieldName } from './FieldName'
import type { ListingCreationEntity } from './ListingCreationEntity'

/** From another field of the draft to values that it may hold; an empty list stands for any value. */
type FieldMap = { readonly [F in FieldName & keyof ListingCreationEntity]?: readonly (string | boolean)[] }

export interface FieldConfig {
  readonly id: FieldName
  /** Shown only when each of these fields holds one of its values. */
  readonly dependencyMap?: FieldMap
  /** Hidden when any of these fields holds one of its values. */
  readonly excludedFromMap?: FieldMap
  /** Locked when any of these fields holds one of its values. */
  readonly readOnlyMap?: FieldMap
}

interface FieldRule extends FieldConfig {
  /** Every market has the field unless some are named. */
  readonly markets?: readonly BuildProfile[]
}

const { Singapore, Malaysia, Thailand, Sembrio } = BuildProfile
const malaysian = [Malaysia, Sembrio]
const outsideSingapore = [...malaysian, Thailand]
const withAuctions = [Singapore, ...malaysian]

const sale = { listingTypeCode: ['SALE'] }
const rent = { listingTypeCode: ['RENT'] }
const residential = { projectCategoryTypeCode: ['R'] }
const commercial = { projectCategoryTypeCode: ['C'] }
const room = { unitDetailsRentalType: ['ROOM'] }
const publicHousing = { propertySubType: ['HDB'] }
const industrial = { propertySubType: ['FAC', 'LIGHT', 'WAR'] }

const plots = ['BLAND', 'RLAND', 'CLAND', 'ALAND', 'ILAND', 'CBLOC', 'LAND']
const plot = { propertySubType: plots }
const flats = { propertyType: ['N', 'H'], propertySubType: ['OFF', 'SHOP', 'FAC', 'LIGHT', 'WAR'] }

export const fieldRules: readonly FieldRule[] = [
  // Type and terms
  { id: FieldName.ProjectCategoryTypeCode },
  { id: FieldName.ListingTypeCode },
  { id: FieldName.AuctionDateToggled, markets: withAuctions, dependencyMap: sale },
  { id: FieldName.AuctionListing, markets: withAuctions, dependencyMap: sale },
  { id: FieldName.UnitDetailsRentalType, dependencyMap: { ...rent, ...residential } },
  { id: FieldName.DatesAvailable, markets: withAuctions, excludedFromMap: { auctionDateToggled: [true] } },
  { id: FieldName.DatesAvailable, markets: [Thailand] },
  { id: FieldName.LeaseCode, dependencyMap: rent },
  { id: FieldName.Cobroke },
  { id: FieldName.ReferenceNumber },
  // A note must be filled in where it is shown.
  { id: FieldName.ReferenceNote, markets: [Thailand], dependencyMap: { referenceNumber: [] } },

  // Lister
  { id: FieldName.ListerName, markets: [Singapore, Thailand] },
  { id: FieldName.ListerMobile, markets: [Singapore, Thailand] },
  { id: FieldName.ListerPhone, markets: [Singapore, Thailand] },
  { id: FieldName.ListerEmail, markets: [Singapore, Thailand] },
  { id: FieldName.ListerLicense, markets: [Singapore] },
  { id: FieldName.ListerLineId, markets: [Thailand] },

  // Location
  { id: FieldName.LocationText },
  { id: FieldName.ProjectLocationId },
  { id: FieldName.PropertyName },
  { id: FieldName.AlternatePropertyName, markets: [Thailand] },
  { id: FieldName.PropertyType },
  { id: FieldName.PropertySubType },
  { id: FieldName.PropertyUnitType, excludedFromMap: { propertySubType: [...plots, 'OTHER', 'HTLRT'] } },
  { id: FieldName.Region, markets: [Singapore] },
  { id: FieldName.State, markets: outsideSingapore },
  { id: FieldName.District, markets: [Singapore], excludedFromMap: publicHousing },
  { id: FieldName.District, markets: [Thailand] },
  { id: FieldName.HdbEstate, markets: [Singapore], dependencyMap: publicHousing },
  { id: FieldName.City, markets: malaysian },
  { id: FieldName.Township, markets: malaysian },
  { id: FieldName.TownshipText, markets: malaysian, dependencyMap: { township: ['other'] } },
  { id: FieldName.ListingInTownship, markets: malaysian },
  { id: FieldName.Street },
  { id: FieldName.PostalCode },
  { id: FieldName.GoogleMapsPlusCode, markets: outsideSingapore },
  { id: FieldName.MaskLocation },
  { id: FieldName.LocationAddressBlock, markets: [Singapore], excludedFromMap: { propertyType: ['L'], ...plot } },
  { id: FieldName.LocationAddressFloor, excludedFromMap: { propertyType: ['L'], ...plot } },
  { id: FieldName.LocationAddressUnit, excludedFromMap: { propertyType: ['L'], ...plot } },
  { id: FieldName.LocationMaskUnitNumber, excludedFromMap: { propertyType: ['L'], ...plot } },

  // Property
  { id: FieldName.Tenure },
  { id: FieldName.LeaseYearRemaining, markets: malaysian, dependencyMap: { tenure: ['L'] }, excludedFromMap: room },
  { id: FieldName.TitleType, markets: malaysian, excludedFromMap: room },
  { id: FieldName.LandTitleType, markets: malaysian, dependencyMap: plot },
  { id: FieldName.BumiLot, markets: malaysian },
  { id: FieldName.CompletionYear, excludedFromMap: plot },
  { id: FieldName.DeveloperName, excludedFromMap: plot },
  { id: FieldName.ProjectFloors, excludedFromMap: plot },
  { id: FieldName.PropertyFacilities, excludedFromMap: plot },
  { id: FieldName.Direction, markets: outsideSingapore },

  // Rooms and sizes
  { id: FieldName.UnitDetailsBedrooms, dependencyMap: residential, excludedFromMap: { ...plot, ...room } },
  { id: FieldName.UnitDetailsBathrooms, markets: [Singapore], dependencyMap: residential, excludedFromMap: plot },
  { id: FieldName.UnitDetailsBathrooms, markets: outsideSingapore, excludedFromMap: plot },
  { id: FieldName.UnitDetailsExtrarooms, dependencyMap: residential, excludedFromMap: { ...plot, ...room } },
  { id: FieldName.UnitDetailsRoomType, dependencyMap: room },
  { id: FieldName.UnitDetailsRoomSizeValue, dependencyMap: room },
  { id: FieldName.UnitDetailsHdbTypeCode, markets: [Singapore], dependencyMap: publicHousing },
  { id: FieldName.UnitDetailsFloorSizeValue, excludedFromMap: { ...plot, ...room } },
  { id: FieldName.UnitDetailsFloorWidthValue, markets: outsideSingapore, excludedFromMap: { ...plot, ...room } },
  { id: FieldName.UnitDetailsFloorLevel, excludedFromMap: { propertyType: ['L'], ...plot } },
  { id: FieldName.UnitDetailsLandSizeUom, excludedFromMap: { ...flats, ...room } },
  { id: FieldName.UnitDetailsLandWidthValue, excludedFromMap: { ...flats, ...room } },

  // Sellers and tenants
  {
    id: FieldName.UnitDetailsSellerResidency,
    markets: [Singapore],
    dependencyMap: { ...sale, ...publicHousing }
  },
  {
    id: FieldName.UnitDetailsQuotaSpr,
    markets: [Singapore],
    dependencyMap: { ...sale, ...publicHousing, unitDetailsSellerResidency: ['SPR'] }
  },
  { id: FieldName.UnitDetailsQuotaEthnic, markets: [Singapore], dependencyMap: { ...sale, ...publicHousing } },
  { id: FieldName.UnitDetailsTenantEligibility, dependencyMap: { ...rent, ...residential } },
  { id: FieldName.UnitDetailsMaxTenants, dependencyMap: room },
  { id: FieldName.UnitDetailsTenantGender, dependencyMap: room },
  { id: FieldName.UnitDetailsOwnerStays, dependencyMap: room },
  { id: FieldName.UnitDetailsPetFriendly, dependencyMap: room },
  { id: FieldName.UnitDetailsWifiIncluded, dependencyMap: room },
  { id: FieldName.UnitDetailsUtilitiesIncluded, dependencyMap: room },
  { id: FieldName.UnitDetailsVisitorsAllowed, dependencyMap: room },

  // Fittings
  { id: FieldName.UnitDetailsFeatures, excludedFromMap: plot },
  { id: FieldName.UnitDetailsFurnishing, dependencyMap: residential, excludedFromMap: plot },
  {
    id: FieldName.UnitDetailsCondition,
    markets: [Singapore, ...malaysian],
    dependencyMap: commercial,
    excludedFromMap: plot
  },
  { id: FieldName.UnitDetailsCentralAirconHours, dependencyMap: commercial, excludedFromMap: plot },
  { id: FieldName.UnitDetailsRamp, dependencyMap: industrial },
  { id: FieldName.UnitDetailsIsHighCeiling, dependencyMap: industrial },
  { id: FieldName.UnitDetailsFloorLoadingCategory, dependencyMap: industrial },
  { id: FieldName.UnitDetailsFloorLoadingCapacity, dependencyMap: industrial },
  { id: FieldName.UnitDetailsPropertyUse, markets: [Singapore], dependencyMap: { propertySubType: ['FAC', 'LIGHT'] } },
  { id: FieldName.UnitDetailsElectricityPhase, dependencyMap: commercial, excludedFromMap: plot },
  { id: FieldName.UnitDetailsElectricitySupply, dependencyMap: commercial, excludedFromMap: plot },
  { id: FieldName.UnitDetailsLiftCargo, dependencyMap: commercial, excludedFromMap: plot },
  { id: FieldName.UnitDetailsLiftTotalPassenger, dependencyMap: commercial, excludedFromMap: plot },
  { id: FieldName.UnitDetailsLiftCapacity, dependencyMap: commercial, excludedFromMap: plot },
  { id: FieldName.UnitDetailsParkingSpots, dependencyMap: commercial, excludedFromMap: plot },
  { id: FieldName.ParkingFee, dependencyMap: commercial, excludedFromMap: plot },

  // Price
  { id: FieldName.PriceValue },
  { id: FieldName.PricePerSqft, excludedFromMap: { ...plot, ...room } },
  { id: FieldName.PriceMaintenanceFee, dependencyMap: sale, excludedFromMap: plot },
  {
    id: FieldName.PriceInsights,
    markets: [Singapore, ...malaysian],
    dependencyMap: residential,
    excludedFromMap: { ...plot, ...room }
  },

  // Description
  { id: FieldName.PrimaryDescriptionText },
  { id: FieldName.SecondaryDescriptionText, markets: outsideSingapore }
]
