import { PropertyTypeHelper } from '../../../../base/codes/PropertyTypeHelper'
import { referenceData } from '../../../../base/codes/referenceData'
import type { AppData } from '../../../../stores/studio/useStudio'
import type { ListingInput } from '../../listing/ListingInput'

const { terraceHouse } = referenceData.propertyTypeCodes
const { residential } = referenceData.propertyCategoryTypeCodes

export const hasStoreys = (typeCode?: number | null): boolean => typeCode === terraceHouse

/** Returns the storey code, which only terrace houses have. Defaults to the first one in the list. */
export function storeyOf(typeCode?: number | null, appData?: AppData, saved?: number | null): number | null {
  if (!hasStoreys(typeCode)) return null
  const storeys = appData?.storeys ?? []
  return (storeys.find(({ code }) => code === saved) ?? storeys[0])?.code ?? null
}

/** Returns the mutation input for a property type, including its group and category. */
export function inputOfType(typeCode: number | null, storeyCode: number | null, appData?: AppData): ListingInput {
  const group = appData?.propertyTypes?.find(({ code }) => code === typeCode)?.parent
  const category = appData?.propertyGroupTypes?.find(({ code }) => code === group?.code)?.parent
  return {
    propertyTypeCode: typeCode,
    propertyGroupTypeCode: group?.code ?? null,
    propertyCategoryTypeCode: category?.code ?? null,
    storeyCode
  }
}

/** Returns the property types of a category, with the names of their groups as headings. */
export function typesOfCategory(categoryCode: number | null, { propertyTypes: types }: Partial<AppData> = {}) {
  if (!types || !categoryCode) return []
  const rows =
    categoryCode === residential
      ? PropertyTypeHelper.getResidentialItems(types)
      : PropertyTypeHelper.getCommercialItems(types)
  return rows.flatMap(row => {
    if (typeof row === 'string') {
      return { code: PropertyTypeHelper.getCodeFromDescription(types, row) ?? row, description: row }
    }
    return row.type === 'title' ? { code: row.description, description: row.description, disabled: true } : []
  })
}
