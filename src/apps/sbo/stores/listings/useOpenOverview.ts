import { openScreen } from '../../base/navigation/openScreen'
import { useListingEditor } from '../listing-editor/useListingEditor'

declare module '../../base/navigation/Routes' {
  interface Routes {
    /** The overview of one listing. Only `useOpenOverview` opens it. */
    Listing: OpenOverview
    /** The same above whatever the agent has come from. */
    ListingAbove: OpenOverview
  }
}

interface OpenOverview {
  listingId: string
  /** What the listing is called, for sharing it. */
  title?: string
  screen?: OverviewScreen
}

export type OverviewScreen = 'ListingOverview' | 'Report'

interface Opened {
  id: string | number
  title?: string | null
  /** Its report in the place of its content. */
  screen?: OverviewScreen
  /** Back leads to where the agent is, and not to their listings. */
  isAbove?: boolean
}

/** The one way to a listing's overview, from wherever the agent is. */
export function useOpenOverview() {
  const { update } = useListingEditor()
  return ({ id, title, screen, isAbove }: Opened) => {
    const listingId = String(id)
    // The older screens above the overview read it there.
    update({ listingId })
    openScreen(isAbove ? 'ListingAbove' : 'Listing', { listingId, title: title ?? undefined, screen })
  }
}
