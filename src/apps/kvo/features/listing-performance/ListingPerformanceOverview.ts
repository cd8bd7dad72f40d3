/** What one listing has brought in over some days. */
export interface ListingPerformanceOverview {
  totalImpressions: number
  totalViews: number
  totalLeads: number
  dateRange: { startDate: string; endDate: string }
  trendData: { date: string; impressions: number; views: number; leads: number }[]
}
