import {
  ListingTypeFilter,
  type PerformanceReportFilters,
  PropertyTypeFilter,
  SortParam,
  StatusCode,
  TimeframeCode
} from '../data/filters'
import type { TextKey } from '../texts/useLocalize'

type Field = 'statusCode' | 'listingType' | 'propertyType' | 'timeframe' | 'sortParam'

export interface FilterGroup<F extends Field = Field> {
  field: F
  title: TextKey
  options: [value: PerformanceReportFilters[F], label: TextKey][]
}

const group = <F extends Field>(field: F, title: TextKey, options: FilterGroup<F>['options']): FilterGroup =>
  ({ field, title, options }) as FilterGroup

/** The filters and the sort order, in the order of the filter bar. */
export const filterGroups: FilterGroup[] = [
  group('statusCode', 'filter.status.title', [
    [StatusCode.All, 'filter.status.all'],
    [StatusCode.Active, 'filter.status.active'],
    [StatusCode.Suspended, 'filter.status.suspended'],
    [StatusCode.Past, 'filter.status.past']
  ]),
  group('timeframe', 'filter.timeframe.title', [
    [TimeframeCode.Days7, 'filter.timeframe.days_7'],
    [TimeframeCode.Days30, 'filter.timeframe.days_30'],
    [TimeframeCode.Days60, 'filter.timeframe.days_60'],
    [TimeframeCode.Days180, 'filter.timeframe.days_180'],
    [TimeframeCode.Custom, 'filter.timeframe.custom']
  ]),
  group('sortParam', 'sort.title', [
    [SortParam.Date, 'sort.most_recent'],
    [SortParam.Impressions, 'sort.most_impressions'],
    [SortParam.Views, 'sort.most_views'],
    [SortParam.Leads, 'sort.most_leads']
  ]),
  group('listingType', 'filter.listing_type.title', [
    [ListingTypeFilter.All, 'filter.listing_type.all'],
    [ListingTypeFilter.Sale, 'filter.listing_type.sale'],
    [ListingTypeFilter.Rent, 'filter.listing_type.rent']
  ]),
  group('propertyType', 'filter.property_type.title', [
    [PropertyTypeFilter.All, 'filter.property_type.all'],
    [PropertyTypeFilter.Residential, 'filter.property_type.residential'],
    [PropertyTypeFilter.Commercial, 'filter.property_type.commercial']
  ])
]
