import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { ReferenceDataEntity } from '@core/database/ReferenceDataEntity'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ProjectType } from '../../draft/ProjectType'

type Draft = Pick<
  ListingCreationEntity,
  'projectCategoryTypeCode' | 'projectType' | 'listingTypeCode' | 'unitDetailsRentalType'
>

/**
 * Returns the property types that the agent can select. Outside Singapore, buildings entered by hand can't be apartment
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
  // Every listing needs a type. If the exclusions leave none, offer the excluded types after all.
  const offered = [without(excluded), without(['N']), ofCategory].find(({ length }) => length > 0) ?? []
  return offered.flatMap(type => (category === 'R' ? withYears(type) : type))
}

/**
 * Handles property types whose code contains a number of years, such as "3Y". Drops those of more than three years, and
 * labels the one of three years "3 years or more".
 */
function withYears(type: ReferenceDataEntity): ReferenceDataEntity[] {
  const years = Number(/[0-9]+/.exec(type.code)?.[0] ?? 0)
  if (years > 3) return []
  return [years === 3 ? { ...type, description: '3 years or more' } : type]
}
