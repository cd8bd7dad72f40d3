// Property types and transactions in Singapore.

/** Codes of the property groups (HDB is public housing) in listings and projects. */
export const PropertyTypeGroup = { Hdb: 'H', Condo: 'N', Landed: 'L' } as const
export type PropertyTypeGroup = (typeof PropertyTypeGroup)[keyof typeof PropertyTypeGroup]

export const PropertyType = { Hdb: 'HDB' } as const

/** The first property type is the default. */
export const PropertyTypes = ['Condo', 'Executive Condo', 'HDB', 'Landed'] as const

/** Property types of condominiums in the sales records. */
export const CondoPropertyTypes = ['Apartment', 'Condominium', 'Executive Condominium'] as const

export const TransactionAggregationPeriodSg = {
  Custom: 'CUSTOM',
  Last1Year: 'LAST_1_YEAR',
  Last3Year: 'LAST_3_YEAR',
  Last5Year: 'LAST_5_YEAR',
  LastTransacted1Year: 'LAST_TRANSACTED_1_YEAR'
} as const
export type TransactionAggregationPeriodSg =
  (typeof TransactionAggregationPeriodSg)[keyof typeof TransactionAggregationPeriodSg]

export const TransactionTypeSg = { Sales: 'SALES', Rentals: 'RENTALS' } as const
export type TransactionTypeSg = (typeof TransactionTypeSg)[keyof typeof TransactionTypeSg]

/** How a list marks the selected options. */
export const ModalVariant = { Radio: 'radio', Check: 'check', Tick: 'tick' } as const
export type ModalVariant = (typeof ModalVariant)[keyof typeof ModalVariant]

const range = ['gte', 'lte'] as const

/** Comparison operators of the transaction filters. A range has two: one for each end. */
export const FilterMap = {
  storey: 'eq',
  flatTypeName: 'contains',
  projectName: 'contains',
  buildingNumber: 'eq',
  floor: 'eq',
  stack: 'eq',
  propertyIdOssel: 'eq',
  bedrooms: 'eq',
  bathrooms: 'eq',
  address: 'contains',
  districtCode: 'eq',
  contractDate: range,
  propertyTypeCode: 'eq',
  propertyTypeLiteral: 'in',
  areaSqft: range,
  propertyTypeEnum: 'eq',
  completionYear: range,
  tenureType: 'eq',
  hdbEstateCode: 'eq'
} as const
