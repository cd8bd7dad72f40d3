/** Status codes of listings, as the services use them. */
export const StatusCode = {
  Active: 'ACT',
  Past: 'PAST',
  Suspended: 'SUSP',
  All: 'ALL'
} as const
export type StatusCode = (typeof StatusCode)[keyof typeof StatusCode]

export const ListingTypeFilter = { All: 'ALL', Sale: 'SALE', Rent: 'RENT' } as const
export type ListingTypeFilter = (typeof ListingTypeFilter)[keyof typeof ListingTypeFilter]

export const PropertyTypeFilter = { All: 'ALL', Residential: 'RESIDENTIAL', Commercial: 'COMMERCIAL' } as const
export type PropertyTypeFilter = (typeof PropertyTypeFilter)[keyof typeof PropertyTypeFilter]

export const TimeframeCode = {
  Days7: '7d',
  Days30: '30d',
  Days60: '60d',
  Days180: '180d',
  Custom: 'CUSTOM'
} as const
export type TimeframeCode = (typeof TimeframeCode)[keyof typeof TimeframeCode]

export const SortParam = { Date: 'date', Impressions: 'impressions', Views: 'views', Leads: 'leads' } as const
export type SortParam = (typeof SortParam)[keyof typeof SortParam]

export const SortOrder = { Descending: 'desc' } as const
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder]

/** Status codes that count as "past". */
export const pastStatuses = 'COMP,DEL,EXP'

export interface PerformanceReportFilters {
  /** Usually a `StatusCode`. Kelvaro and Sembrio may also open the overview with a status that agents can't select. */
  statusCode: StatusCode | (string & {})
  listingType: ListingTypeFilter
  propertyType: PropertyTypeFilter
  timeframe: TimeframeCode
  /** First day of a custom period, as YYYY-MM-DD. */
  customStartDate?: string
  customEndDate?: string
  sortParam: SortParam
  sortOrder: SortOrder
}

export const getDefaultPerformanceReportFilters = (initialStatusCode?: string): PerformanceReportFilters => ({
  statusCode: initialStatusCode === pastStatuses ? StatusCode.Past : initialStatusCode || StatusCode.All,
  listingType: ListingTypeFilter.All,
  propertyType: PropertyTypeFilter.All,
  timeframe: TimeframeCode.Days30,
  sortParam: SortParam.Date,
  sortOrder: SortOrder.Descending
})
