import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import { keepMaskDuring } from '../locationMask'
import { projectData, projectTitles } from '../projectData'
import { type Draft, FormerAnswers } from './FormerAnswers'
import { buildingFields } from './ListingLocationRepository'
import { offerFields, offerQuestions } from './ListingUnitDetailsRepository'

@singleton(ListingDao, FormerAnswers)
export class ListingTypeRepository {
  constructor(
    private drafts: ListingDao,
    private former: FormerAnswers
  ) {}

  updateCategoryType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      if (draft.listingId && !draft.projectCategoryTypeCode) {
        // A listing that was saved without a sub-type comes back without its category. Keep its answers, whichever the
        // agent chooses next.
        for (const projectCategoryTypeCode of ['R', 'C']) {
          for (const questions of [categoryQuestion, offerQuestions])
            this.former.remember({ ...draft, projectCategoryTypeCode }, questions)
        }
      }
      const formerCategory = this.former.remember(draft, categoryQuestion)
      // Keep the lease: a first answer doesn't replace another property.
      const { leaseCode, leaseText } = draft
      const lease = !draft.projectCategoryTypeCode && { leaseCode, leaseText }
      this.former.change(draft, offerQuestions, { projectCategoryTypeCode: code }, offerFields)
      formerCategory.restore(propertyFields, { ...categoryDefaults, ...lease })
    })
  }

  /** Clears the sub-type, which belongs to the previous type. */
  choosePropertyType(draftId: string, code?: string | null, text?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { propertyType: code, projectPropertyTypeText: text }
      const dependent = ['propertySubType', 'projectPropertySubTypeText', 'unitDetailsPropertyUse'] as const
      if (draft.propertyType !== code) hideUnitNumber(draft)
      keepMaskDuring(this.former, draft, () =>
        this.former.change(draft, ['projectId', 'propertyType'], answer, dependent)
      )
    })
  }

  choosePropertySubType(draftId: string, code?: string | null, text?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { propertySubType: code, projectPropertySubTypeText: text }
      if (draft.propertySubType !== code) hideUnitNumber(draft)
      keepMaskDuring(this.former, draft, () =>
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

/**
 * Houses and land are saved with a visible unit number, although the agent was never asked. A flat must not inherit
 * that.
 */
function hideUnitNumber(draft: Draft) {
  if (!draft.locationAddressUnit) draft.locationMaskUnitNumber = true
}

const categoryDefaults = {
  projectName: '',
  projectIsVerified: false,
  locationMaskUnitNumber: true,
  mediaExcluded: [],
  mediaIncluded: []
}

/** Answers that a home and an office don't share, whatever their location and offer type. */
const propertyFields = [
  ...buildingFields,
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

const categoryQuestion = ['projectCategoryTypeCode'] as const
