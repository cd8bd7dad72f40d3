import { type LocationSuggestion, transformApiResponse } from '@service/sf2/LocationSuggestion'
import { buildApiFilters } from './buildApiFilters'
import { buildSearchParams } from './buildSearchParams'
import { getFilterById, SCOUTVALE_FILTER_CONFIG, shouldShowFilter } from './filterConfig'
import { defaultFilterValues, type FilterValues, getActiveFilterCount, hasActiveFilters } from './filterValues'
import { getDisplayValue } from './getDisplayValue'
import { toScreenValues, toStoredValues } from './screenValues'

const values = (given: Partial<FilterValues>) => ({ ...defaultFilterValues(), ...given })
jest.useFakeTimers({ now: new Date('2026-01-31T12:00:00Z') })

test.each([
  [{ property_type: 'Condo' }, 1, false],
  [{ property_type: 'HDB' }, 1, true],
  [{ property_type: 'Condo', ssd_status: 'No SSD', mop_status: 'No MOP' }, 2, true],
  // The MOP filter is hidden for condominiums.
  [{ property_type: 'Condo', mop_status: 'No MOP' }, 1, false],
  [{ sizeSqftFrom: '500', sizeSqftTo: '900', valuationTo: '1' }, 2, true],
  [{}, 0, false]
])('%j counts as %s', (given, count, isActive) => {
  expect([getActiveFilterCount(values(given)), hasActiveFilters(values(given))]).toEqual([count, isActive])
})

test.each<[Partial<FilterValues>, object]>([
  [
    { property_type: 'HDB', mop_status: '<1 month left' },
    { mopDateFrom: '2026-01-31', mopDateTo: '2026-03-03' }
  ],
  [{ property_type: 'Condo', ssd_status: '>=1 year left' }, { ssdDateFrom: '2027-01-31' }],
  [{ property_type: 'Condo', ...toStoredValues('ssd_status', ['No SSD']) }, { ssdDateTo: '2026-01-31' }],
  [{ ...toStoredValues('ssd_status', 'No SSD') }, {}],
  [
    { lastTransactionDateFrom: ' 2021 ', leaseType: 'Leasehold' },
    { lastTransactionDateFrom: '2021-01-01', leaseType: 'L' }
  ],
  [{ bedrooms: ['2', '5+'] }, { bedrooms: [2, 5, 6, 7, 8, 9, 10] }],
  [{ ...toStoredValues('valuationRange', '-900000') }, { valuationTo: 900000 }],
  [{ ...toStoredValues('sizeRange', '1200-900') }, { sizeSqftFrom: 900, sizeSqftTo: 1200 }],
  [{ lastTransactionDateFrom: ' 2021-03-31 ' }, { lastTransactionDateFrom: '2021-03-31' }]
])('%j is sent as %j', (given, expected) => {
  const { propertyType, ...sent } = buildApiFilters(null, values(given))
  expect(sent).toEqual(expected)
})

test.each([
  ['STREET', { latitude: 1.3, longitude: 103.8 }, { latitude: 1.3, longitude: 103.8, streetName: 'Here' }],
  ['DISTRICT', { latitude: 0, longitude: 0 }, { district: '7' }],
  ['HDB_ESTATE', {}, { planningArea: 'Here' }],
  ['PROPERTY', {}, { projectId: '7' }],
  ['SCHOOL', {}, { objectId: '7' }]
])('sends a place of the type %s in the right field', (objectType, properties, expected) => {
  const [location] = transformApiResponse([{ objectId: 7, objectType, displayText: 'Here', properties }])
  expect(buildApiFilters(location as LocationSuggestion, values({}))).toEqual(expected)
})

test.each([
  ['sizeRange', '500-', '500-∞ sqft'],
  ['sizeRange', '-', 'All'],
  ['valuationRange', '500000-2000000', '500k - 2.0M'],
  ['valuationRange', '800-', '800 - ∞'],
  ['bedrooms', ['2', ' ', '3'], '2, 3'],
  ['bedrooms', [], 'All'],
  ['property_type', '', ''],
  ['leaseType', '', 'All']
])('%s with %j reads "%s"', (id, value, text) => {
  expect(getDisplayValue(getFilterById(id)!, value)).toBe(text)
})

test('shows the filter for the period that applies to the property type', () => {
  const shown = (property_type: string) =>
    SCOUTVALE_FILTER_CONFIG.filter(filter => shouldShowFilter(filter, toScreenValues(values({ property_type }))))
      .map(({ id }) => id)
      .filter(id => id.endsWith('_status'))
  expect(['', 'Condo', 'HDB'].map(shown)).toEqual([[], ['ssd_status'], ['mop_status']])
})

test('searches HDB flats by estate, and all others by district', async () => {
  const { path } = await buildSearchParams('tam pines', 2, 'HDB')
  expect(path).toBe(
    '/autocomplete?region=sg&locale=en&query=tam+pines&page=2&limit=20&objectType!=DISTRICT%2CSUB_NEIGHBORHOOD%2CNEIGHBORHOOD'
  )
  expect((await buildSearchParams('', 1, 'Condo')).path).toContain('!=HDB_ESTATE')
})
