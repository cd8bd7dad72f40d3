import { PropertyTypeHelper } from '../../../base/codes/PropertyTypeHelper'
import type { ReferenceEntry } from '../../../base/codes/ReferenceEntry'
import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import type { AppData, UnitTypeEntry } from '../../../stores/studio/useStudio'
import { ANY } from './filterValues'

/** An option of a filter, or the title of a group, which can't be selected. */
export interface FilterOption {
  code: number | string
  description: string
  disabled?: boolean
}

const { residential, commercial } = referenceData.propertyCategoryTypeCodes

/** Code by which `PropertyTypeHelper` recognises the option for all property types. */
const ALL_TYPES = -1

const anyOption = (): FilterOption => ({ code: ANY, description: translate('all') })
const titleOption = (description: string): FilterOption => ({ code: description, description, disabled: true })

export const withAny = (entries: readonly ReferenceEntry[] = []): FilterOption[] => [anyOption(), ...entries]

/** Returns the property types of a category, by group. */
export function propertyTypeValues(propertyTypes: readonly ReferenceEntry[], categoryCode: number): FilterOption[] {
  const list = [{ code: ALL_TYPES, description: translate('all') }, ...propertyTypes]
  const { getAllItems, getResidentialItems, getCommercialItems, getCodeFromDescription } = PropertyTypeHelper
  const itemsOf: Partial<Record<number, typeof getAllItems>> = {
    [ANY]: getAllItems,
    [residential]: getResidentialItems,
    [commercial]: getCommercialItems
  }
  return (itemsOf[categoryCode]?.(list) ?? []).flatMap(row => {
    if (typeof row !== 'string') return row.type === 'title' ? titleOption(row.description) : []
    const code = getCodeFromDescription(list, row)
    return code === ALL_TYPES ? anyOption() : { code: code ?? ANY, description: row }
  })
}

/** Returns the property types for agents with the newest listing editor. */
export function getLCv3PropertyTypeValues(
  { propertyCategoryTypes, propertyGroupTypes }: Pick<AppData, 'propertyCategoryTypes' | 'propertyGroupTypes'>,
  categoryCode: number
): FilterOption[] {
  const category = propertyCategoryTypes.find(({ code }) => Number(code) === Number(categoryCode))
  const own = propertyGroupTypes.filter(({ parent }) => category && parent?.code === category.code)
  const groups = [...(own.length > 0 ? own : propertyGroupTypes)]
  groups.sort((one, other) => (one.parent?.code ?? 0) - (other.parent?.code ?? 0))
  return [
    anyOption(),
    ...groups.flatMap(({ description, children }) => [
      titleOption(description.toUpperCase()),
      ...(children ?? []).map(({ code, description: name }) => ({ code, description: name }))
    ])
  ]
}

/** Removes duplicates, because several property types have the same unit type. */
const unique = (entries: readonly UnitTypeEntry[]) => [...new Map(entries.map(entry => [entry.code, entry])).values()]

export function unitTypesWithAny(
  unitTypes: readonly UnitTypeEntry[],
  propertyTypeCode: number,
  categoryCode: number
): FilterOption[] {
  const ofType = unitTypes.filter(({ parent }) => parent?.code === propertyTypeCode)
  const ofCategory = unitTypes.filter(({ parent }) => parent?.parent?.parent?.code === categoryCode)
  const isAny = propertyTypeCode === ANY && categoryCode === ANY
  const matching = isAny ? unitTypes : propertyTypeCode === ANY ? ofCategory : ofType
  return [anyOption(), ...unique(matching).map(({ code, description }) => ({ code, description }))]
}
