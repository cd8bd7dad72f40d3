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

  /** Changes one of these levels. Clears the places inside the previous one, and the point on the map. */
  choosePlace(draftId: string, level: (typeof place)[number], code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const { latitude, [level]: before } = draft
      const wasAnswered = Boolean(before)
      const point = this.former.leave(draft, place)
      const township = this.former.leave(draft, ofTownship)
      // A first answer isn't a move: an agent who started with the district keeps it when choosing the state.
      this.former.change(draft, [level], { [level]: code }, wasAnswered ? inside[level] : [])
      if (wasAnswered) township.turnTo(inTownship)
      // A known project has its own point. A first answer or a longer postal code only makes the location more precise.
      const isOfProject = draft.projectIsVerified && draft.projectId
      const isMore = !before || (level === 'postalCode' && code?.startsWith(before))
      if (!isOfProject && !(isMore && latitude)) point.turnTo(['latitude', 'longitude'])
    })
  }

  /** For a building outside all townships. */
  chooseNoTownship(draftId: string, isInNone?: boolean | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft =>
      this.former.change(draft, ofTownship, { listingInTownship: isInNone }, inTownship)
    )
  }

  /** Copies the address of the block that the agent has chosen in a project. */
  updateProjectAddress(draftId: string, address: ProjectAddress): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => Object.assign(draft, projectAddress(address)))
  }

  /** Clears the location, for an agent who starts over or has found the building that they had entered by hand. */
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

  /** Restores all answers about a building that the agent has chosen again. */
  returnToBuilding(draftId: string): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const former = this.former.under(draft, buildingOf(draft), {})
      // A project that couldn't be loaded when the listing was opened was stored without its location and name.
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

/** Questions that identify a building. One entered by hand is identified by its name. */
export const buildingOf = ({ projectId }: Pick<Draft, 'projectId'>) =>
  projectId
    ? (['projectCategoryTypeCode', 'projectId'] as const)
    : (['projectCategoryTypeCode', 'projectId', 'propertyName'] as const)

/** Answers that two buildings don't share, and neither do a home and an office. */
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

/** The parts of a known project's address that saved listings contain. Never mix those of two addresses. */
const isOfBlock = (field: string) => ['projectLocationId', 'postalCode', 'street', 'hdbEstate'].includes(field)

const placeAndBuilding = [...ofPlace, 'titleType', 'landTitleType', 'bumiLot', 'direction', 'projectLegacyId'] as const

/** What the search doesn't know about a building, or about this home in it. */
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
