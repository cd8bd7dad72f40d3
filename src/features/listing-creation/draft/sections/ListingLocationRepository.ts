import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import type { ProjectAddress } from '@service/project-details/ProjectDetails'
import { projectAddress } from '../projectData'
import { clearFields } from './clearFields'

@singleton(ListingDao)
export class ListingLocationRepository {
  constructor(private drafts: ListingDao) {}

  updateAuctionToggled(draftId: string, isToggled?: boolean | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      draft.auctionDateToggled = isToggled
      if (!isToggled) draft.listingTypeSubTypeCode = undefined
      clearFields(draft, ['unitDetailsIsAvailableNow', 'datesAvailable'])
    })
  }

  /** Takes over the place of the block that the agent has chosen in a project. */
  updateProjectAddress(draftId: string, address: ProjectAddress): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => Object.assign(draft, projectAddress(address)))
  }

  clearPoint(draftId: string): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => clearFields(draft, ['latitude', 'longitude']))
  }

  /** For an agent who starts the location over. */
  clearLocationFields(draftId: string): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      clearFields(draft, placeAndBuilding)
      draft.projectName = ''
      draft.mediaIncluded = []
      draft.mediaExcluded = []
    })
  }
}

const placeAndBuilding = [
  'region',
  'state',
  'stateText',
  'city',
  'district',
  'area',
  'township',
  'townshipText',
  'listingInTownship',
  'locationText',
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
  'propertyName',
  'alternatePropertyName',
  'completionYear',
  'developerName',
  'tenure',
  'titleType',
  'landTitleType',
  'leaseYearRemaining',
  'bumiLot',
  'direction',
  'propertyFacilities',
  'projectDerivedInfoTotalFloors',
  'propertyType',
  'propertySubType',
  'propertyUnitType',
  'projectId',
  'projectLocationId',
  'projectLegacyId'
] as const
