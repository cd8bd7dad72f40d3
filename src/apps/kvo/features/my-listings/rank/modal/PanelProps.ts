import type { Listing } from '../../../../stores/listings/Listing'
import type { Rank } from '../../../../stores/listings/ListingState'
import type { RankType } from '../propertyTypes'

/** Props of all panels in the bottom sheet about a listing's rank. */
export interface PanelProps {
  listing: Listing
  type: RankType
  /** The project, estate or district in which the listing is ranked. */
  name: string
  rankData: Rank | undefined
  /** Closes the sheet. */
  onBackPress: () => void
}
