import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { ReferenceDataEntity } from '@core/database/ReferenceDataEntity'
import { BuildProfile } from '@platform/BuildProfile'
import { ProjectType } from '../../draft/ProjectType'

type Draft = Pick<
  ListingCreationEntity,
  'projectCategoryTypeCode' | 'projectType' | 'listingTypeCode' | 'unitDetailsRentalType'
>

/** The types that a listing of this kind can have. Apartments outside Singapore lie in projects that the search knows. */
export function propertyTypeOptions(
  types: readonly ReferenceDataEntity[],
  draft: Partial<Draft> | undefined,
  profile: BuildProfile
): ReferenceDataEntity[] {
  const category = draft?.projectCategoryTypeCode
  const isTypedIn = draft?.projectType === ProjectType.Unverified && profile !== BuildProfile.Singapore
  const isRoom = draft?.listingTypeCode === 'RENT' && draft.unitDetailsRentalType === 'ROOM'
  const leftOut = isTypedIn ? ['N', ...(isRoom ? ['L'] : [])] : []
  const ofCategory = types.filter(({ parentCode }) => parentCode === category)
  const without = (codes: readonly string[]) => ofCategory.filter(({ code }) => !codes.includes(code))
  // Every listing has a type: some markets have no others than these.
  const offered = [without(leftOut), without(['N']), ofCategory].find(({ length }) => length > 0) ?? []
  return offered.flatMap(type => (category === 'R' ? withYears(type) : type))
}

/** Some codes of homes end in years, of which three stand for all above. */
function withYears(type: ReferenceDataEntity): ReferenceDataEntity[] {
  const years = Number(/[0-9]+/.exec(type.code)?.[0] ?? 0)
  if (years > 3) return []
  return [years === 3 ? { ...type, description: '3 years or more' } : type]
}
