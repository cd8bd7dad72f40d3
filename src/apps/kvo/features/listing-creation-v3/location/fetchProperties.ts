import { prefixSearchUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY, type Country, type Locale } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { PropertyTypeGroup } from '../rules/groups'
import type { PropertySuggestion } from './PropertySuggestion'

type Group = (typeof PropertyTypeGroup)[keyof typeof PropertyTypeGroup]

const nonResidentialTypes = ['COMMERCIAL', 'OTHER']

/** Property type groups to exclude from the search, by market, for residential and for commercial listings. */
export const EXCLUDED_PROPERTY_TYPES: Readonly<Record<Country, Readonly<Record<Group, readonly string[]>>>> = {
  sg: { RESIDENTIAL: nonResidentialTypes, COMMERCIAL: ['CONDO', 'LANDED', 'HDB'] },
  my: { RESIDENTIAL: nonResidentialTypes, COMMERCIAL: ['CONDO', 'LANDED', 'BUNGALOW', 'SEMI', 'TERRACED'] },
  th: { RESIDENTIAL: nonResidentialTypes, COMMERCIAL: ['CONDO', 'LANDED', 'HOUSE', 'TOWNHOUSE'] }
}

interface PropertySearch {
  objectType?: string
  limit?: number
  query?: string
  isCommercial: boolean | null
  locale: Locale
}

export function fetchProperties({
  objectType = 'PROPERTY',
  limit = 25,
  query = '',
  isCommercial,
  locale
}: PropertySearch): Promise<PropertySuggestion[]> {
  const group = isCommercial ? PropertyTypeGroup.Commercial : PropertyTypeGroup.Residential
  const data = {
    query,
    limit,
    object_type: objectType,
    locale,
    property_type_group_exclude: EXCLUDED_PROPERTY_TYPES[COUNTRY][group].join(',')
  }
  return NetworkService.get(
    `/${COUNTRY}/autocomplete`,
    { data },
    { headers: { 'Content-Type': 'application/json' } },
    prefixSearchUrl(locale)
  )
}
