/** What the agent looks for. An empty text or list leaves everything in. */
export interface FilterValues {
  property_type: string
  bedrooms: string[]
  bathrooms: string[]
  leaseType: string
  /** The name of the chosen place. */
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
  /** A year, or a date. */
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

/** The duty is paid for private homes, the occupation asked of public ones. */
const isPrivate = ({ property_type }: FilterValues) => property_type === 'Condo' || property_type === 'Landed'
const isPublic = ({ property_type }: FilterValues) => property_type === 'HDB'

export const NO_SSD = 'No SSD'
export const NO_MOP = 'No MOP'

/** The status that goes with the property's type; the other one is not shown, and narrows nothing. */
export function statusOf(values: FilterValues) {
  const { ssd_status, ssdDateTo, mop_status, mopDateTo } = values
  if (isPrivate(values)) return { kind: 'ssd', status: ssd_status, dateTo: ssdDateTo } as const
  if (isPublic(values)) return { kind: 'mop', status: mop_status, dateTo: mopDateTo } as const
  return undefined
}

const isSsdMopStatusActive = (values: FilterValues) => !!statusOf(values)?.status
const isValuationRangeActive = ({ valuationFrom, valuationTo }: FilterValues) => !!(valuationFrom || valuationTo)
const isSizeRangeActive = ({ sizeSqftFrom, sizeSqftTo }: FilterValues) => !!(sizeSqftFrom || sizeSqftTo)

/** How many groups of filters are set. */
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

/** Whether any filter is set. Condominiums alone count as none. */
export const hasActiveFilters = (values: FilterValues): boolean =>
  getActiveFilterCount(values) > (values.property_type === 'Condo' ? 1 : 0) ||
  !!values.ssdDateFrom ||
  !!values.mopDateFrom
