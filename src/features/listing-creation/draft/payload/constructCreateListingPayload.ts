import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { BuildProfile } from '@platform/build/BuildProfile'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import type { FieldsVisibility } from '../fieldsVisibility'
import { ConstructorMode } from './constants'
import { constructLocationSection } from './constructLocationSection'
import { constructProjectInfo } from './constructProjectInfo'
import { constructUnitDetails } from './constructUnitDetails'
import {
  constructCobroke,
  constructContactInfo,
  constructDates,
  constructLease,
  constructListingType,
  constructPricingSection,
  constructReferenceInfo,
  getParkingFee
} from './offerSections'
import { PayloadSource } from './PayloadSource'
import { RepositoryHelpers } from './RepositoryHelpers'

/** Builds the payload that creates a listing. Leaves out hidden fields. */
export function constructCreateListingPayload(
  draft: ListingCreationEntity,
  allFieldsVisibility: Partial<FieldsVisibility>,
  profile: BuildProfile,
  landAreaUnit?: string
): ListingPayload {
  const source = new PayloadSource(draft, allFieldsVisibility, profile, ConstructorMode.Create)
  return RepositoryHelpers.removeEmpty({
    ...constructContactInfo(source),
    ...constructListingType(source),
    ...constructReferenceInfo(source),
    ...constructDates(source),
    ...constructCobroke(source),
    location: constructLocationSection(source),
    project: constructProjectInfo(source),
    ...constructPricingSection(source),
    parkingFee: getParkingFee(source),
    headlines: RepositoryHelpers.convertHeadline(draft),
    descriptions: RepositoryHelpers.convertDescription(draft),
    unitDetails: constructUnitDetails(source, landAreaUnit),
    ...constructLease(source)
  })
}
