import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import { projectData, projectTitles } from '../projectData'
import { clearFields } from './clearFields'

@singleton(ListingDao)
export class ListingTypeRepository {
  constructor(private drafts: ListingDao) {}

  updateCategoryType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      draft.projectCategoryTypeCode = code
      clearFields(draft, ofCategory)
      draft.projectName = ''
      draft.projectIsVerified = false
      draft.locationMaskUnitNumber = true
      draft.mediaExcluded = []
      draft.mediaIncluded = []
    })
  }

  /** Takes over a project that the agent has picked, with its place. */
  updateProjectData(
    draftId: string,
    project: ProjectDetails,
    primaryAddress?: ProjectAddress | null
  ): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const titles = projectTitles(project, draft as ListingCreationEntity)
      Object.assign(draft, projectData(project, primaryAddress), titles)
      draft.mediaIncluded = []
      draft.mediaExcluded = []
    })
  }
}

/** What a home and an office do not share. */
const ofCategory = [
  'projectId',
  'projectLocationId',
  'projectType',
  'projectFloors',
  'projectDerivedInfoTotalFloors',

  'locationText',
  'propertyName',
  'alternatePropertyName',
  'propertyUnitType',
  'propertyFacilities',
  'tenure',
  'completionYear',
  'developerName',
  'leaseYearRemaining',
  'propertyType',
  'projectPropertyTypeText',
  'propertySubType',
  'projectPropertySubTypeText',

  'region',
  'state',
  'stateText',
  'city',
  'district',
  'area',
  'township',
  'townshipText',
  'listingInTownship',
  'hdbEstate',
  'street',
  'streetNumber',
  'streetName',
  'country',
  'postalCode',
  'latitude',
  'longitude',
  'googleMapsPlusCode',
  'maskedLocation',
  'locationAddressBlock',
  'locationAddressFloor',
  'locationAddressUnit',

  'unitDetailsRentalType',
  'unitDetailsRoomType',
  'unitDetailsRoomSizeValue',
  'unitDetailsBedrooms',
  'unitDetailsBathrooms',
  'unitDetailsExtrarooms',
  'unitDetailsHdbTypeCode',
  'unitDetailsLandSizeValue',
  'unitDetailsLandSizeUom',
  'unitDetailsLandSizeShownUom',
  'unitDetailsSellerResidency',
  'unitDetailsSellerEthnic',
  'unitDetailsQuotaSpr',
  'unitDetailsQuotaEthnic',
  'unitDetailsFloorLevel',
  'unitDetailsMaxTenants',
  'unitDetailsTenantGender',
  'unitDetailsOwnerStays',
  'unitDetailsCookingType',
  'unitDetailsPetFriendly',
  'unitDetailsWifiIncluded',
  'unitDetailsUtilitiesIncluded',
  'unitDetailsVisitorsAllowed',
  'unitDetailsTenantEligibility',
  'unitDetailsFeatures',
  'visibleFeatureOptions',
  'unitDetailsFurnishing',
  'unitDetailsFurnishingDetails',
  'visibleFurnishingOptions',
  'unitDetailsCondition',
  'unitDetailsRamp',
  'unitDetailsIsHighCeiling',
  'unitDetailsFloorLoadingCategory',
  'unitDetailsFloorLoadingCapacity',
  'unitDetailsPropertyUse',
  'unitDetailsElectricityPhase',
  'unitDetailsElectricitySupply',
  'unitDetailsLiftCargo',
  'unitDetailsLiftCapacity',
  'unitDetailsLiftTotalPassenger',
  'unitDetailsParkingSpots',
  'parkingFee',
  'unitDetailsCentralAircon',
  'unitDetailsCentralAirconHours',

  'priceValue',
  'priceMaintenanceFee',
  'leaseCode',
  'leaseText'
] as const
