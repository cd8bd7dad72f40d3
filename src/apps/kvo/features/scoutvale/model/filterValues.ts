/** The agent's filters. Empty strings and lists match everything. */
export interface FilterValues {
  property_type: string
  bedrooms: string[]
  bathrooms: string[]
  leaseType: string
  /** Name of the selected place. */
  location: string
  ssd_status: string
  mop_status: string
  gainsPercentFrom: string
  valuationFrom: string
  valuationTo: string
  sizeSqftFrom: string
  sizeSqftTo: string
  // YYYY-MM-DD
  ssdDateFrom: string
  ssdDateTo: string
  mopDateFrom: string
  mopDateTo: string
  /** Earliest date of the last transaction. Can be just a year. */
  lastTransactionDateFrom: string
}

export const defaultFilterValues = (): FilterValues => ({
  property_type: '',
  bedrooms: [],
  bathrooms: [],
  leaseType: '',
  location: '',
  ssd_status: '',
  mop_status: '',
  gainsPercentFrom: '',
  valuationFrom: '',
  valuationTo: '',
  sizeSqftFrom: '',
  sizeSqftTo: '',
  ssdDateFrom: '',
  ssdDateTo: '',
  mopDateFrom: '',
  mopDateTo: '',
  lastTransactionDateFrom: ''
})

/** Private homes have a stamp duty for sellers (SSD), HDB flats a minimum occupation period (MOP). */
const isPrivate = ({ property_type }: FilterValues) => property_type === 'Condo' || property_type === 'Landed'
const isPublic = ({ property_type }: FilterValues) => property_type === 'HDB'

export const NO_SSD = 'No SSD'
export const NO_MOP = 'No MOP'

/**
 * Returns the status of the seller's stamp duty (SSD) for private homes, or of the minimum occupation period (MOP) for
 * public housing. The other status is hidden and has no effect.
 */
export function statusOf(values: FilterValues) {
  const { ssd_status, ssdDateTo, mop_status, mopDateTo } = values
  if (isPrivate(values)) return { kind: 'ssd', status: ssd_status, dateTo: ssdDateTo } as const
  if (isPublic(values)) return { kind: 'mop', status: mop_status, dateTo: mopDateTo } as const
  return undefined
}

const isSsdMopStatusActive = (values: FilterValues) => !!statusOf(values)?.status
const isValuationRangeActive = ({ valuationFrom, valuationTo }: FilterValues) => !!(valuationFrom || valuationTo)
const isSizeRangeActive = ({ sizeSqftFrom, sizeSqftTo }: FilterValues) => !!(sizeSqftFrom || sizeSqftTo)

/** Returns how many filters are set. A range counts as one. */
export function getActiveFilterCount(values: FilterValues): number {
  const { property_type, bedrooms, bathrooms, leaseType, location, gainsPercentFrom, lastTransactionDateFrom } = values
  return [
    property_type,
    bedrooms.length,
    bathrooms.length,
    leaseType,
    location,
    isSsdMopStatusActive(values),
    gainsPercentFrom,
    isValuationRangeActive(values),
    isSizeRangeActive(values),
    lastTransactionDateFrom
  ].filter(Boolean).length
}

/** Returns whether any filter is set, apart from the property type "Condo". */
export const hasActiveFilters = (values: FilterValues): boolean =>
  getActiveFilterCount(values) > (values.property_type === 'Condo' ? 1 : 0) ||
  !!values.ssdDateFrom ||
  !!values.mopDateFrom
