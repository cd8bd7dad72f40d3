/** A choice. In the reference data it may be a group of further ones. */
export interface Option {
  /** What is stored. */
  code: string | number | boolean
  description: string
  dataAutomationId?: string
  /** More of the control that the option stands for, such as `maxLength`. */
  props?: Readonly<Record<string, unknown>>
  children?: readonly Option[]
}

/** Lists that begin with an entry each for "residential" and "commercial". */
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

/** The choices that the listing service knows for the fields of a market. */
export type ReferenceData = { readonly [K in GroupedList | PlainList]?: readonly Option[] }

export type Rules = Readonly<Record<string, unknown>>

/** What the listing service checks, by property type and listing type, such as "CONDO__SALE". */
export interface ValidationsData {
  readonly rules?: Readonly<Record<string, { readonly fields?: Readonly<Record<string, Rules>> }>>
  readonly additional_rules?: readonly { readonly rules: { readonly field: string; readonly validation: Rules } }[]
}
