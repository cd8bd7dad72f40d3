import { localize } from '../../base/formats/localize'
import { translate } from '../../base/texts/translate'
import type { PlaceRecord } from './records'

/** The kind of place to search for, named like the fields of the older listing editor. */
export type PlaceField = 'buildingName' | 'district' | 'area'

/** Value of `isDropDown` for the district and area fields. Despite the constant's name, these fields show an arrow. */
export const hideDropDownIcon = true

export function selectorRowTitle(field: PlaceField, { level1, level2, level5 }: PlaceRecord): string | undefined {
  const level = { buildingName: level5, district: level2, area: level1 }[field]
  return (level && localize(level.text)) || undefined
}

export function selectorRowSubtitle(field: PlaceField, { level1, level2, level5 }: PlaceRecord): string | undefined {
  const area = localize(level1?.text) ?? undefined
  if (field === 'district') return area
  if (field !== 'buildingName' || !level5) return undefined
  return [localize(level2?.text), area].filter(Boolean).join(', ')
}

/** Returns the type of the place, which is shown before the subtitle. */
export function selectorRowListingType(field: PlaceField, { propertyType }: PlaceRecord): string | undefined {
  if (field === 'district') return `${translate('district')} - `
  return field === 'buildingName' && propertyType?.description ? `${propertyType.description} - ` : undefined
}
