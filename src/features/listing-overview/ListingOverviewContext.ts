import { createContext, useContext } from 'react'

export interface ListingOverviewConfig {
  agentId: string
  /** The status that the list opens on: a code, or several with commas between. */
  initialStatusCode?: string
  onBack: () => void
  /** Opens one listing's insights. It goes before `viewInsightsRoute`. */
  onViewInsights?: (listing: { listingId: string }) => void
  viewInsightsRoute?: { name: string; getParams: (listing: { listingId: string }) => object }
  showExportError: () => void
  /** Gives thanks for a feedback that has been taken. */
  showFeedbackSuccess?: () => void
}

const ListingOverviewContext = createContext<ListingOverviewConfig | null>(null)

export const ListingOverviewProvider = ListingOverviewContext.Provider

export function useListingOverviewContext(): ListingOverviewConfig {
  const config = useContext(ListingOverviewContext)
  if (!config) throw new Error('useListingOverviewContext must be used within ListingOverviewProvider')
  return config
}
