import { FilterMap } from '../../../base/constants/transactions'

export interface Range<T> {
  gte?: T
  lte?: T
}

/** Filters for transactions. Empty strings and arrays are ignored. */
export interface TransactionFilters {
  storey?: string
  flatTypeName?: string
  projectName?: string
  buildingNumber?: string
  floor?: string
  stack?: string
  propertyIdOssel?: string
  bedrooms?: string | number
  bathrooms?: string | number
  address?: string
  districtCode?: string
  contractDate?: Range<string>
  propertyTypeCode?: string
  propertyTypeLiteral?: readonly string[]
  areaSqft?: Range<number>
  propertyTypeEnum?: string
  completionYear?: Range<number>
  tenureType?: string
  hdbEstateCode?: string
}

function encode(value: unknown, operator: string | readonly string[]): unknown {
  if (value === undefined || value === null || value === '') return undefined
  if (Array.isArray(value)) return value.length > 0 ? { in: value } : undefined
  return typeof operator === 'string' ? { [operator]: value } : value
}

const encodeAll = (filters: object, operators: Record<string, string | readonly string[]>) => ({
  filters: Object.fromEntries(
    Object.entries(operators).flatMap(([name, operator]) => {
      const encoded = encode((filters as Record<string, unknown>)[name], operator)
      return encoded === undefined ? [] : [[name, encoded]]
    })
  )
})

/** Converts the filters to the service's format, as JSON. */
export const buildSalesTransactionsSGFilters = (filters: TransactionFilters = {}): string =>
  JSON.stringify(encodeAll(filters, FilterMap))

/** Filters for a request for median prices. */
export interface AggregationFilters {
  propertyIdOssel?: string
  bedrooms?: string | number
  bathrooms?: string | number
  /** Exact size instead of a range. */
  areaSqft?: number
}

const aggregationOperators = { propertyIdOssel: 'eq', bedrooms: 'eq', bathrooms: 'eq', areaSqft: 'eq' }

export const buildTransactionAggregationSGFilters = (filters: AggregationFilters): string =>
  JSON.stringify(encodeAll(filters, aggregationOperators))
