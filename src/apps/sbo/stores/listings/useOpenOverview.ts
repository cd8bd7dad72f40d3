import { openScreen } from '../../base/navigation/openScreen'
import { useListingEditor } from '../listing-editor/useListingEditor'

declare module '../../base/navigation/Routes' {
  interface Routes {
    /** The overview of one listing. Open it with `useOpenOverview` only. */
    Listing: OpenOverview
    /** The overview of one listing, opened above the current screen instead of in the listings tab. */
    ListingAbove: OpenOverview
  }
}

interface OpenOverview {
  listingId: string
  /** Title of the listing, for sharing it. */
  title?: string
  screen?: OverviewScreen
}

export type OverviewScreen = 'ListingOverview' | 'Report'

interface OpenOptions {
  id: string | number
  title?: string | null
  /** Screen to open: the overview, which is the default, or the report. */
  screen?: OverviewScreen
  /** Makes "Back" return to the current screen instead of the listings. */
  isAbove?: boolean
}

/** Returns a function that opens a listing's overview from any screen. */
export function useOpenOverview() {
  const { update } = useListingEditor()
  return ({ id, title, screen, isAbove }: OpenOptions) => {
    const listingId = String(id)
    // The older screens above the overview read the ID from this store.
    update({ listingId })
    openScreen(isAbove ? 'ListingAbove' : 'Listing', { listingId, title: title ?? undefined, screen })
  }
}
