/** An option of a field. In the reference data, it may also be a group of options. */
export interface Option {
  /** The value that the listing stores for this option. */
  code: string | number | boolean
  description: string
  dataAutomationId?: string
  /** Props for the field's control, such as `maxLength`. */
  props?: Readonly<Record<string, unknown>>
  children?: readonly Option[]
}

/** Lists with separate options for residential and commercial property. */
type GroupedList = 'propertyTypes' | 'furnishing' | 'roomRentalFeatures' | 'unitFeatures' | 'leaseTerms'

type PlainList =
  | 'tenureResidential'
  | 'tenureCommercial'
  | 'priceTypes'
  | 'districts'
  | 'estates'
  | 'hdbTypes'
  | 'roomTypes'
  | 'floorLevels'
  | 'tenantGenders'
  | 'cookingTypes'
  | 'sellerResidency'
  | 'propertyUses'
  | 'floorLoadingCategories'
  | 'electricityPhases'

/** The listing service's options for the fields of a market. */
export type ReferenceData = { readonly [K in GroupedList | PlainList]?: readonly Option[] }

export type Rules = Readonly<Record<string, unknown>>

/** The listing service's rules, by property type and listing type, such as "CONDO__SALE". */
export interface ValidationsData {
  readonly rules?: Readonly<Record<string, { readonly fields?: Readonly<Record<string, Rules>> }>>
  readonly additional_rules?: readonly { readonly rules: { readonly field: string; readonly validation: Rules } }[]
}
