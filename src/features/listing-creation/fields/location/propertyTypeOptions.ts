import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { ReferenceDataEntity } from '@core/database/ReferenceDataEntity'
import { BuildProfile } from '@platform/BuildProfile'
import { ProjectType } from '../../draft/ProjectType'

type Draft = Pick<
  ListingCreationEntity,
  'projectCategoryTypeCode' | 'projectType' | 'listingTypeCode' | 'unitDetailsRentalType'
>

/**
 * Returns the property types for this kind of listing. Outside Singapore, buildings entered by hand can't be apartment
 * blocks, because the search knows all of those.
 */
export function propertyTypeOptions(
  types: readonly ReferenceDataEntity[],
  draft: Partial<Draft> | undefined,
  profile: BuildProfile
): ReferenceDataEntity[] {
  const category = draft?.projectCategoryTypeCode
  const isEnteredByHand = draft?.projectType === ProjectType.Unverified && profile !== BuildProfile.Singapore
  const isRoom = draft?.listingTypeCode === 'RENT' && draft.unitDetailsRentalType === 'ROOM'
  const excluded = isEnteredByHand ? ['N', ...(isRoom ? ['L'] : [])] : []
  const ofCategory = types.filter(({ parentCode }) => parentCode === category)
  const without = (codes: readonly string[]) => ofCategory.filter(({ code }) => !codes.includes(code))
  // Every listing needs a type, and some markets only have the types excluded above.
  const offered = [without(excluded), without(['N']), ofCategory].find(({ length }) => length > 0) ?? []
  return offered.flatMap(type => (category === 'R' ? withYears(type) : type))
}

/** Some residential codes end in a number of years, of which three stands for all longer terms. */
function withYears(type: ReferenceDataEntity): ReferenceDataEntity[] {
  const years = Number(/[0-9]+/.exec(type.code)?.[0] ?? 0)
  if (years > 3) return []
  return [years === 3 ? { ...type, description: '3 years or more' } : type]
}
