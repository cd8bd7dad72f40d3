import { ListingSubType } from '../../../../base/constants/listingCodes'
import type { ListingFeature } from '../../store/ListingData'
import type { Option } from '../../store/ReferenceData'

type Groups = readonly (Option | null | undefined)[] | null | undefined

/** Returns the options of all groups as one map, from code to description. */
export const flattenOptions = (groups: Groups): Map<string, string> =>
  new Map(
    (groups ?? []).flatMap(group =>
      (group?.children ?? []).map(({ code, description }): [string, string] => [String(code), description])
    )
  )

/** Returns the features that were selected in fields other than `source`. */
export const filterFeatures = (entries: readonly ListingFeature[], source: string): ListingFeature[] =>
  entries.filter(entry => entry.source !== source)

const suggestedForUnits = ['CABN', 'AUSYS', 'DNTBL', 'BED', 'MDKIT']
const suggestedForOthers = ['STOVE', 'SECG', 'CRPK', 'CITV', 'COMAR']

/** Returns the most common of the field's options, or its first options if none of them is common. */
export function suggestionsFor(rentalType: string | null, options: ReadonlyMap<string, string>): string[] {
  const suggested = rentalType === ListingSubType.Unit ? suggestedForUnits : suggestedForOthers
  const offered = suggested.filter(code => options.has(code))
  return offered.length > 0 ? offered : [...options.keys()].slice(0, suggested.length)
}
