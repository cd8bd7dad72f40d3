import { transformApiResponse } from '@service/sf2/LocationSuggestion'
import { render, screen } from '@testing-library/react-native'
import { HighlightedText } from '../search/HighlightedText'
import { getDefaultPerformanceReportFilters, type PerformanceReportFilters } from './filters'
import { toExportListingsRequest, toFetchListingsRequest } from './requests'

const query = (filters: Partial<PerformanceReportFilters>) => ({
  agentId: '7',
  locale: 'en',
  filters: { ...getDefaultPerformanceReportFilters(), ...filters },
  selectedLocation: transformApiResponse([{ objectId: 3, objectType: 'DISTRICT', name: 'Bedok' }])[0]!,
  page: 2,
  limit: 20
})

test.each<[Partial<PerformanceReportFilters>, object, object]>([
  [{}, { transactionType: 'ALL', dateRange: '30d' }, { rangeFilter: '30d' }],
  [{ statusCode: 'PAST' }, { listingStatus: 'COMP,DEL,EXP' }, { listingStatus: 'COMP,DEL,EXP' }],
  [{ listingType: 'RENT' }, { transactionType: 'RENT' }, { transactionType: 'RENT' }],
  [
    { timeframe: 'CUSTOM', customStartDate: '2026-01-01', customEndDate: '2026-01-02' },
    { fromDate: '2026-01-01', toDate: '2026-01-02' },
    { fromDate: '2026-01-01', toDate: '2026-01-02' }
  ]
])('the list and the export request %j in different formats', (filters, fetched, exported) => {
  expect(toFetchListingsRequest(query(filters), 'sembrio')).toMatchObject({ region: 'my', page: 2, ...fetched })
  expect(toExportListingsRequest(query(filters), 'sembrio')).toMatchObject({ region: 'my', ...exported })
})

test('only the list is filtered by location, and without a status, all are requested', () => {
  const [fetched, exported] = [toFetchListingsRequest(query({}), 'sg'), toExportListingsRequest(query({}), 'sg')]
  expect(fetched).toMatchObject({ searchQuery: 'Bedok', objectType: 'DISTRICT' })
  expect(fetched).not.toHaveProperty('listingStatus')
  expect(Object.keys(exported).sort()).toEqual(['agentId', 'locale', 'rangeFilter', 'region', 'sortBy', 'sortOrder'])
})

test.each([
  [' bedok ', ['BEDOK']],
  ['(', ['(']],
  [' ', []]
])('the query %j highlights %j in a place', (typed, marked) => {
  render(<HighlightedText text="BEDOK (North)" query={typed} />)
  expect(screen.queryAllByText(/^(BEDOK|\()$/).map(({ props }) => props.children)).toEqual(marked)
  screen.getByText('BEDOK (North)')
})
