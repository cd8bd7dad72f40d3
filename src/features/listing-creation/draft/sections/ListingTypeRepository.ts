import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import { keepChosenMask } from '../locationMask'
import { projectData, projectTitles } from '../projectData'
import { type Draft, FormerAnswers } from './FormerAnswers'
import { ofPlace } from './ListingLocationRepository'
import { kind, ofOffer } from './ListingUnitDetailsRepository'

@singleton(ListingDao, FormerAnswers)
export class ListingTypeRepository {
  constructor(
    private drafts: ListingDao,
    private former: FormerAnswers
  ) {}

  updateCategoryType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      if (draft.listingId && !draft.projectCategoryTypeCode) {
        // Saved without a sub-type, a listing only loses its category. Its answers belong to whichever is chosen next.
        for (const projectCategoryTypeCode of ['R', 'C']) {
          for (const questions of [category, kind]) this.former.leave({ ...draft, projectCategoryTypeCode }, questions)
        }
      }
      const property = this.former.leave(draft, category)
      // Keep the lease: a first answer doesn't replace another property.
      const { leaseCode, leaseText } = draft
      const lease = !draft.projectCategoryTypeCode && { leaseCode, leaseText }
      this.former.change(draft, kind, { projectCategoryTypeCode: code }, ofOffer)
      property.turnTo(ofProperty, { ...freshCategory, ...lease })
    })
  }

  /** Clears the sub-type, which belongs to the previous type. */
  choosePropertyType(draftId: string, code?: string | null, text?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { propertyType: code, projectPropertyTypeText: text }
      const dependent = ['propertySubType', 'projectPropertySubTypeText', 'unitDetailsPropertyUse'] as const
      if (draft.propertyType !== code) hideUnit(draft)
      keepChosenMask(this.former, draft, () =>
        this.former.change(draft, ['projectId', 'propertyType'], answer, dependent)
      )
    })
  }

  choosePropertySubType(draftId: string, code?: string | null, text?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { propertySubType: code, projectPropertySubTypeText: text }
      if (draft.propertySubType !== code) hideUnit(draft)
      keepChosenMask(this.former, draft, () =>
        this.former.change(draft, ['projectId', 'propertySubType'], answer, ['unitDetailsPropertyUse'])
      )
    })
  }

  /** Copies the data of a project that the agent has chosen, including its location. */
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

/** Houses and land are saved with a visible unit, although the agent was never asked. A flat must not inherit that. */
function hideUnit(draft: Draft) {
  if (!draft.locationAddressUnit) draft.locationMaskUnitNumber = true
}

const freshCategory = {
  projectName: '',
  projectIsVerified: false,
  locationMaskUnitNumber: true,
  mediaExcluded: [],
  mediaIncluded: []
}

/** Answers that a home and an office don't share, whatever their location and offer type. */
const ofProperty = [
  ...ofPlace,
  'projectName',
  'projectIsVerified',
  'locationMaskUnitNumber',
  'mediaExcluded',
  'mediaIncluded',
  'projectType',
  'projectFloors',

  'projectPropertyTypeText',
  'projectPropertySubTypeText',

  'locationAddressBlock',
  'locationAddressFloor',
  'locationAddressUnit',

  'unitDetailsBedrooms',
  'unitDetailsBathrooms',
  'unitDetailsHdbTypeCode',
  'unitDetailsLandSizeValue',
  'unitDetailsLandSizeUom',
  'unitDetailsLandSizeShownUom',
  'unitDetailsFloorLevel',
  'unitDetailsRamp',
  'unitDetailsIsHighCeiling',
  'unitDetailsCeilingHeight',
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

  'leaseCode',
  'leaseText'
] as const

const category = ['projectCategoryTypeCode'] as const
