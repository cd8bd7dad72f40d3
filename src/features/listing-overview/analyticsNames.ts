/** Name and category of all analytics events of the listing overview. */
export const ALO_EVENT = 'unified_alp'
export const ALO_CATEGORY = 'unified_alp'

export const AloAction = {
  ViewAlo: 'view_alo',
  ClickAloListingRow: 'click_alo_listing_row',
  ViewAloListingDetail: 'view_alo_listing_detail',
  ClickAloViewPerformanceInsights: 'click_alo_view_performance_insights',
  ClickAloExportToExcel: 'click_alo_export_to_excel',
  ClickAloViewPerformanceReport: 'click_alo_view_performance_report',
  ClickAloToolsListingPerformance: 'click_alo_tools_listing_performance'
} as const
export type AloAction = (typeof AloAction)[keyof typeof AloAction]

export const AloClientType = { Kvomy: 'kvomy', Sbo: 'sbo' } as const

export const AloExportFormat = { Excel: 'excel' } as const
