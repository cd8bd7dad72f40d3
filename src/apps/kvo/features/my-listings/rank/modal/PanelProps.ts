import type { Listing } from '../../../../stores/listings/Listing'
import type { Rank } from '../../../../stores/listings/ListingState'
import type { RankType } from '../propertyTypes'

/** What each panel of the sheet gets. */
export interface PanelProps {
  listing: Listing
  type: RankType
  /** With what the listing is ranked. */
  name: string
  /** The rank on show. */
  rankData: Rank | undefined
  /** Closes the sheet. */
  onBackPress: () => void
}
