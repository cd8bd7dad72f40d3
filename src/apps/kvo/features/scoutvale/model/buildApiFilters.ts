import { type LocationSuggestion, SuggestionObjectType } from '@service/sf2/LocationSuggestion'
import { type FilterValues, NO_MOP, NO_SSD, statusOf } from './filterValues'
import { calculateSsdDateFromStatus, calculateSsdDateToFromStatus } from './statusDates'

/** Filters in the format of the prospects service. */
export interface ProspectFilters {
  latitude?: number
  longitude?: number
  district?: string
  objectId?: string
  projectId?: string
  planningArea?: string
  streetName?: string
  propertyType?: string
  ssdDateFrom?: string
  ssdDateTo?: string
  mopDateFrom?: string
  mopDateTo?: string
  lastTransactionDateFrom?: string
  /** "F" for freehold, "L" for leasehold. */
  leaseType?: 'F' | 'L'
  bedrooms?: number[]
  bathrooms?: number[]
  gainsPercentFrom?: number
  valuationFrom?: number
  valuationTo?: number
  sizeSqftFrom?: number
  sizeSqftTo?: number
}

export const buildApiFilters = (location: LocationSuggestion | null, values: FilterValues): ProspectFilters => ({
  ...locationPart(location),
  ...statusPart(values),
  ...otherPart(values)
})

function locationPart(location: LocationSuggestion | null): ProspectFilters {
  if (!location?.objectId) return {}
  const { objectId, objectType, displayText, meta } = location
  const { latitude, longitude } = meta
  return { ...(latitude && longitude ? { latitude, longitude } : {}), ...objectPart() }

  function objectPart(): ProspectFilters {
    switch (objectType) {
      case SuggestionObjectType.District:
        return { district: objectId }
      case SuggestionObjectType.Property:
        return { projectId: objectId }
      case SuggestionObjectType.Neighborhood:
      case SuggestionObjectType.HdbEstate:
        return { planningArea: displayText }
      case SuggestionObjectType.Street:
        return { streetName: displayText }
      default:
        return { objectId }
    }
  }
}

function statusPart(values: FilterValues): ProspectFilters {
  const found = statusOf(values)
  if (!found) return {}
  const { kind, status, dateTo } = found
  const hasWindow = status && status !== NO_SSD && status !== NO_MOP
  // The functions for the stamp duty (SSD) also work for the minimum occupation period (MOP), because both have the
  // same statuses.
  const from = hasWindow ? calculateSsdDateFromStatus(status) : ''
  const to = hasWindow ? calculateSsdDateToFromStatus(status) : dateTo
  return { ...(from && { [`${kind}DateFrom`]: from }), ...(to && { [`${kind}DateTo`]: to }) }
}

/** Replaces "5+" with all numbers from 5 to 10. */
const expandPlusSelection = (values: string[]) =>
  values.flatMap(value => (value === '5+' ? ['5', '6', '7', '8', '9', '10'] : value))

const parseIntArray = (values: string[]) =>
  values.map(value => Number.parseInt(value, 10)).filter(value => !Number.isNaN(value))

/** Swaps the ends of a range if the first one is larger. */
const inOrder = (from: string, to: string) => (from && to && Number(from) > Number(to) ? [to, from] : [from, to])

function otherPart(values: FilterValues): ProspectFilters {
  const { property_type, leaseType, bedrooms, bathrooms, gainsPercentFrom } = values
  const since = values.lastTransactionDateFrom.trim()
  const [valuationFrom, valuationTo] = inOrder(values.valuationFrom, values.valuationTo)
  const [sizeSqftFrom, sizeSqftTo] = inOrder(values.sizeSqftFrom, values.sizeSqftTo)
  const numbers = { gainsPercentFrom, valuationFrom, valuationTo, sizeSqftFrom, sizeSqftTo }
  return {
    ...(property_type && { propertyType: property_type }),
    ...(since && { lastTransactionDateFrom: /^\d{4}$/.test(since) ? `${since}-01-01` : since }),
    ...(leaseType && { leaseType: leaseType === 'Freehold' ? 'F' : 'L' }),
    ...(bedrooms.length > 0 && { bedrooms: parseIntArray(expandPlusSelection(bedrooms)) }),
    ...(bathrooms.length > 0 && { bathrooms: parseIntArray(expandPlusSelection(bathrooms)) }),
    ...Object.fromEntries(Object.entries(numbers).flatMap(([name, value]) => (value ? [[name, Number(value)]] : [])))
  }
}
