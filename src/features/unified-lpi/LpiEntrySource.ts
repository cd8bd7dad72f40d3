/** Screens from which the performance insights can be opened. */
export const LpiEntrySource = {
  ListingManagementButton: 'listing_management_button',
  ListingManagement: 'listing_management',
  ListingOverview: 'listing_overview',
  ToolsListingPerformance: 'tools_listing_performance',
  Alo: 'alo'
} as const
export type LpiEntrySource = (typeof LpiEntrySource)[keyof typeof LpiEntrySource]

const sources: readonly unknown[] = Object.values(LpiEntrySource)

/** Converts a route parameter to an entry source. Returns undefined for an unknown value. */
export const toLpiEntrySource = (value: unknown): LpiEntrySource | undefined =>
  sources.includes(value) ? (value as LpiEntrySource) : undefined
