/** Where the insights were opened from. */
export const LpiEntrySource = {
  ListingManagementButton: 'listing_management_button',
  ListingManagement: 'listing_management',
  ListingOverview: 'listing_overview',
  ToolsListingPerformance: 'tools_listing_performance',
  Alo: 'alo'
} as const
export type LpiEntrySource = (typeof LpiEntrySource)[keyof typeof LpiEntrySource]

const sources: readonly unknown[] = Object.values(LpiEntrySource)

/** Returns a route's parameter if it is a known source. */
export const toLpiEntrySource = (value: unknown): LpiEntrySource | undefined =>
  sources.includes(value) ? (value as LpiEntrySource) : undefined
