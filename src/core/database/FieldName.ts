import { fieldRules, type FieldName as Name } from './fieldRules'

export type FieldName = Name

/** The fields of the listing form by capitalized name, such as `FieldName.PriceValue`. */
export const FieldName = Object.fromEntries(
  fieldRules.map(({ id }) => [id.charAt(0).toUpperCase() + id.slice(1), id])
) as { readonly [F in FieldName as Capitalize<F>]: F }
