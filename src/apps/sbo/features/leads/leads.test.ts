import { FILTER_INITIAL_STATE } from '../../stores/leads/filterOptions'
import { calFilterCounter, filterParamsOf } from '../../stores/leads/filterParams'
import { noSearch } from '../../stores/leads/searchPreferences'
import { getFilterAnalyticsPayload } from './getFilterAnalyticsPayload'
import { filtersFromRoute } from './inbox/filtersFromRoute'

test.each([
  [{ leadQuality: ['COLD', 'OLD'] }, { leadQuality: 'COLD,NEW,OLD' }],
  [
    { unread: 'NEW', leadQuality: ['HOT', 'WARM'], leadType: [''] },
    { unread: 'NEW', leadQuality: 'HOT,WARM' }
  ],
  [
    { role: ['CONSUMER'], source: ['CALL'] },
    { role: 'CONSUMER', source: 'CALL' }
  ]
])('%j replaces the filters', (params, wanted) =>
  expect(filterParamsOf(filtersFromRoute(params)!.filters)).toEqual(wanted)
)

test('a listing is selected by its ID, which is shown; empty params change nothing', () => {
  const { filters, search, searchText } = filtersFromRoute({ listingId: 7, leadType: [] })!
  expect([calFilterCounter(filters), search.selectedListing, searchText]).toEqual([
    0,
    { id: '7', formattedTitle: '7' },
    '7'
  ])
  expect(filtersFromRoute(undefined)).toBeUndefined()
  expect(filtersFromRoute({ leadType: [], role: [''], unread: '', listingId: '' })).toBeUndefined()
})

test('events include the filters of the list', () => {
  const { filters, search } = filtersFromRoute({ listingId: 7, leadType: ['ACTIVE_LISTING'] })!
  expect(getFilterAnalyticsPayload(filters, search, '7')).toEqual({
    lead_quality: [],
    lead_type: ['active_listing'],
    enquirer_type: [],
    via: [],
    status: 'All',
    free_text_search: '7',
    search_category: 'Listing'
  })
  const nothing = getFilterAnalyticsPayload(FILTER_INITIAL_STATE, noSearch)
  expect(nothing).toMatchObject({ free_text_search: '', search_category: null })
})
