import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { BuildProfile } from '@platform/BuildProfile'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import type { FieldsVisibility } from '../fieldsVisibility'
import { ConstructorMode } from './constants'
import { constructLocationSection } from './constructLocationSection'
import { constructProjectInfo } from './constructProjectInfo'
import { constructUnitDetails } from './constructUnitDetails'
import { type KeptDraft, PayloadSource } from './PayloadSource'
import { RepositoryHelpers } from './RepositoryHelpers'
import {
  constructCobroke,
  constructContactInfo,
  constructDates,
  constructHeadlineAndDescriptionForUpdate,
  constructLease,
  constructListingType,
  constructPricingSection,
  constructReferenceInfo,
  getParkingFee
} from './termSections'

/**
 * What changes a listing on the server: null empties a value there, and what is left out stays. With what was kept at
 * the last reading or saving, fields that were hidden then and still are stay as they are.
 */
export function constructUpdateListingPayload(
  draft: ListingCreationEntity,
  allFieldsVisibility: Partial<FieldsVisibility>,
  profile: BuildProfile,
  landAreaUnit?: string,
  before?: KeptDraft
): ListingPayload {
  const source = new PayloadSource(draft, allFieldsVisibility, profile, ConstructorMode.Update, before)
  return RepositoryHelpers.removeEmpty({
    ...constructListingType(source),
    ...constructDates(source),
    ...constructLease(source),
    ...constructCobroke(source),
    ...constructPricingSection(source),
    location: constructLocationSection(source),
    ...constructHeadlineAndDescriptionForUpdate(source),
    unitDetails: constructUnitDetails(source, landAreaUnit),
    project: constructProjectInfo(source),
    ...constructContactInfo(source),
    ...constructReferenceInfo(source),
    parkingFee: getParkingFee(source),
    media: mediaOf(draft)
  })
}

function mediaOf(draft: ListingCreationEntity): ListingPayload['media'] {
  const { mediaCover, mediaExcluded, mediaIncluded } = draft
  return {
    cover: Array.isArray(mediaCover) ? null : (mediaCover as NonNullable<ListingPayload['media']>['cover']),
    excludedProjectPhotos: mediaExcluded && [...mediaExcluded],
    includedProjectFloorPlans: mediaIncluded && [...mediaIncluded],
    ...Object.fromEntries([
      ['listingImages', draft.mediaListing],
      ['listingVideos', draft.mediaListingVideos],
      ['listingFloorPlans', draft.mediaListingFloorplans],
      ['listingVirtualTours', draft.mediaListingVirtualTours]
    ])
  }
}
