import { text } from './columns'
import { entity, type RecordOf } from './entity'

export const propertyTypeTableScheme = {
  code: text.required,
  description: text.required,
  parentCode: text.optional,
  parentName: text.optional,
  type: text.required
}

export type PropertyTypeEntity = RecordOf<typeof propertyTypeTableScheme>
export const PropertyTypeEntity = entity('propertyType', propertyTypeTableScheme)
