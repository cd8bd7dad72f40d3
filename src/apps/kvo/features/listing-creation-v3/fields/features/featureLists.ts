import { ListingSubType } from '../../../../base/constants/listingCodes'
import type { ListingFeature } from '../../store/ListingData'
import type { Option } from '../../store/ReferenceData'

type Groups = readonly (Option | null | undefined)[] | null | undefined

/** The descriptions of all options, by their codes. */
export const flattenOptions = (groups: Groups): Map<string, string> =>
  new Map(
    (groups ?? []).flatMap(group =>
      (group?.children ?? []).map(({ code, description }): [string, string] => [String(code), description])
    )
  )

/** What the other fields have added to the list that they share. */
export const filterFeatures = (entries: readonly ListingFeature[], source: string): ListingFeature[] =>
  entries.filter(entry => entry.source !== source)

const suggestedForUnits = ['CABN', 'AUSYS', 'DNTBL', 'BED', 'MDKIT']
const suggestedForOthers = ['STOVE', 'SECG', 'CRPK', 'CITV', 'COMAR']

/** What most listings have. Where the field offers none of it, its first options stand in. */
export function suggestionsFor(rentalType: string | null, options: ReadonlyMap<string, string>): string[] {
  const suggested = rentalType === ListingSubType.Unit ? suggestedForUnits : suggestedForOthers
  const offered = suggested.filter(code => options.has(code))
  return offered.length > 0 ? offered : [...options.keys()].slice(0, suggested.length)
}
