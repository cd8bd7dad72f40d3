import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import type { ProjectAddress } from '@service/project-details/ProjectDetails'
import { keepChosenMask } from '../locationMask'
import { ProjectType } from '../ProjectType'
import { projectAddress } from '../projectData'
import { clearFields } from './clearFields'
import { type Draft, FormerAnswers } from './FormerAnswers'
import { ofAuctions } from './ListingUnitDetailsRepository'

@singleton(ListingDao, FormerAnswers)
export class ListingLocationRepository {
  constructor(
    private drafts: ListingDao,
    private former: FormerAnswers
  ) {}

  updateAuctionToggled(draftId: string, isToggled?: boolean | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { auctionDateToggled: isToggled, ...(!isToggled && { listingTypeSubTypeCode: undefined }) }
      this.former.change(draft, ['auctionDateToggled'], answer, ofAuctions)
    })
  }

  /** Another state, city, district or postal code. What lay in the former one goes with it, and the point on the map. */
  choosePlace(draftId: string, level: (typeof place)[number], code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const { latitude, [level]: before } = draft
      const wasAnswered = Boolean(before)
      const point = this.former.leave(draft, place)
      const township = this.former.leave(draft, ofTownship)
      // Who has begun with the district has not chosen another state.
      this.former.change(draft, [level], { [level]: code }, wasAnswered ? inside[level] : [])
      if (wasAnswered) township.turnTo(inTownship)
      // That of a known project is the project's. A first answer only says more of the place, and so does a longer code.
      const isOfProject = draft.projectIsVerified && draft.projectId
      const isMore = !before || (level === 'postalCode' && code?.startsWith(before))
      if (!isOfProject && !(isMore && latitude)) point.turnTo(['latitude', 'longitude'])
    })
  }

  /** For a building that lies in no township. */
  chooseNoTownship(draftId: string, isInNone?: boolean | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft =>
      this.former.change(draft, ofTownship, { listingInTownship: isInNone }, inTownship)
    )
  }

  /** Takes over the place of the block that the agent has chosen in a project. */
  updateProjectAddress(draftId: string, address: ProjectAddress): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => Object.assign(draft, projectAddress(address)))
  }

  /** For an agent who starts the location over, or has found the building that they had typed in. */
  clearLocationFields(draftId: string, isBuildingFound = false): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const kept: readonly string[] = isBuildingFound && draft.projectType === ProjectType.Unverified ? ofUnit : []
      const left = placeAndBuilding.filter(field => !kept.includes(field))
      this.former.leave(draft, buildingOf(draft))
      keepChosenMask(this.former, draft, () => clearFields(draft, left))
      draft.projectName = ''
      draft.mediaIncluded = []
      draft.mediaExcluded = []
    })
  }

  /** For an agent who has come back to a building: all that was said of it before is there again. */
  returnToBuilding(draftId: string): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const former = this.former.under(draft, buildingOf(draft), {})
      // One that could not be read at opening was left without its place and name.
      const isUnread = former?.projectId && !former.projectName
      const told = isUnread ? ofBuilding.filter(field => former[field] != null && !isOfBlock(field)) : ofBuilding
      keepChosenMask(this.former, draft, () => this.former.giveBack(draft, buildingOf(draft), told))
    })
  }
}

const place = ['state', 'city', 'district', 'postalCode'] as const

const inTownship = ['township', 'townshipText'] as const
const ofTownship = ['state', 'city', 'listingInTownship'] as const
const inside = { state: ['district', 'city'], city: [], district: [], postalCode: [] } as const

/** One that the agent has typed in goes by its name. */
export const buildingOf = ({ projectId }: Pick<Draft, 'projectId'>) =>
  projectId
    ? (['projectCategoryTypeCode', 'projectId'] as const)
    : (['projectCategoryTypeCode', 'projectId', 'propertyName'] as const)

/** What two buildings do not share, nor a home and an office. */
export const ofPlace = [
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
  'leaseYearRemaining',
  'propertyFacilities',
  'projectDerivedInfoTotalFloors',
  'propertyType',
  'propertySubType',
  'propertyUnitType',
  'projectId',
  'projectLocationId'
] as const

/** A known project's address, as far as a saved listing tells it. Parts of two must not mix. */
const isOfBlock = (field: string) => ['projectLocationId', 'postalCode', 'street', 'hdbEstate'].includes(field)

const placeAndBuilding = [...ofPlace, 'titleType', 'landTitleType', 'bumiLot', 'direction', 'projectLegacyId'] as const

/** What the search does not know of a building, or not of this home in it. */
const ofUnit = [
  'titleType',
  'landTitleType',
  'leaseYearRemaining',
  'bumiLot',
  'direction',
  'propertyUnitType'
] as const satisfies readonly (typeof placeAndBuilding)[number][]

const ofBuilding = [
  ...placeAndBuilding,
  'mediaIncluded',
  'mediaExcluded',
  'projectPropertyTypeText',
  'projectPropertySubTypeText',
  'projectFloors',
  'locationAddressBlock',
  'locationAddressFloor',
  'locationAddressUnit',
  'locationMaskUnitNumber',
  'unitDetailsPropertyUse'
] as const
