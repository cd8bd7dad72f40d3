import { text } from './columns'
import { entity, type RecordOf } from './entity'

export const referenceDataTableScheme = {
  code: text.required,
  description: text.required,
  parentCode: text.optional,
  parentName: text.optional,
  /** Name of the list that contains the option, such as "bedrooms". */
  type: text.required
}

export type ReferenceDataEntity = RecordOf<typeof referenceDataTableScheme>
export const ReferenceDataEntity = entity('referenceData', referenceDataTableScheme)
