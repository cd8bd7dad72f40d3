import { ListingSubType } from '../../../../base/constants/listingCodes'
import type { ListingFeature } from '../../store/ListingData'
import type { Option } from '../../store/ReferenceData'

type Groups = readonly (Option | null | undefined)[] | null | undefined

/** Descriptions of all options, by code. */
export const flattenOptions = (groups: Groups): Map<string, string> =>
  new Map(
    (groups ?? []).flatMap(group =>
      (group?.children ?? []).map(({ code, description }): [string, string] => [String(code), description])
    )
  )

/** The features from all other sources. */
export const filterFeatures = (entries: readonly ListingFeature[], source: string): ListingFeature[] =>
  entries.filter(entry => entry.source !== source)

const suggestedForUnits = ['CABN', 'AUSYS', 'DNTBL', 'BED', 'MDKIT']
const suggestedForOthers = ['STOVE', 'SECG', 'CRPK', 'CITV', 'COMAR']

/** The most common features, or the field's first options if it has none of those. */
export function suggestionsFor(rentalType: string | null, options: ReadonlyMap<string, string>): string[] {
  const suggested = rentalType === ListingSubType.Unit ? suggestedForUnits : suggestedForOthers
  const offered = suggested.filter(code => options.has(code))
  return offered.length > 0 ? offered : [...options.keys()].slice(0, suggested.length)
}
