import { createContext, useContext } from 'react'

export interface ListingOverviewConfig {
  agentId: string
  /** Initial status filter: one code, or several separated by commas. */
  initialStatusCode?: string
  onBack: () => void
  /** Opens a listing's performance insights. Takes precedence over `viewInsightsRoute`. */
  onViewInsights?: (listing: { listingId: string }) => void
  viewInsightsRoute?: { name: string; getParams: (listing: { listingId: string }) => object }
  showExportError: () => void
  /** Shows a thank-you message after feedback has been sent. */
  showFeedbackSuccess?: () => void
}

const ListingOverviewContext = createContext<ListingOverviewConfig | null>(null)

export const ListingOverviewProvider = ListingOverviewContext.Provider

export function useListingOverviewContext(): ListingOverviewConfig {
  const config = useContext(ListingOverviewContext)
  if (!config) throw new Error('useListingOverviewContext must be used within ListingOverviewProvider')
  return config
}
