import {
  FilterAnalyticsMapper,
  getSelectedAnalyticsKeyFromFilter
} from '../../../base/analytics/mappers/FilterAnalyticsMapper'
import { filterConfigs, suspendedOption } from './filterConfigs'
import { filtersFor, selectedIndexes } from './filters'

const choose = (chosen: Record<string, string[]>) =>
  filtersFor({}).map(filter =>
    chosen[filter.id] ? { ...filter, selections: selectedIndexes(filter, chosen[filter.id]) } : filter
  )

test('analytics get the selected filters and the previous list', () => {
  const { eventPayLoad } = new FilterAnalyticsMapper().map({
    previousFilter: choose({ listing_status_filter: ['DRAFT'] }),
    currentFilter: choose({
      listing_type_filter: ['rent'],
      market_type_filter: ['residential'],
      residential_property_type_filter: ['CONDO', 'HDB'],
      commercial_property_type_filter: ['OFF']
    })
  })
  expect(eventPayLoad).toBe(
    '{"Page":"Draft Listings","Listing Status":"Active","Listing Type":"Rent","Property Type":"Residential",' +
      '"Residential":"Condominium,HDB"}'
  )
  expect(new FilterAnalyticsMapper().map({ previousFilter: [], currentFilter: [] }).eventPayLoad).toBe(
    '{"Page":"Active Listings"}'
  )
})

test('every option in every market has an analytics name', () => {
  const filters = Object.values(filterConfigs).flatMap(({ v1, v2 }) => [...v1, ...v2])
  const options = [...filters.flatMap(filter => filter.options), suspendedOption]
  const unnamed = options.filter(option => {
    const name = getSelectedAnalyticsKeyFromFilter({ id: '', selections: [0], options: [option] })
    return name === option['filter-code'] && name !== 'HDB'
  })
  expect(unnamed).toEqual([])
})
