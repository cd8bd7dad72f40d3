import type { Listing } from '../../../../stores/listings/Listing'
import type { Rank } from '../../../../stores/listings/ListingState'
import type { RankType } from '../propertyTypes'

/** Props of all panels in the sheet. */
export interface PanelProps {
  listing: Listing
  type: RankType
  /** The project, estate or district in which the listing is ranked. */
  name: string
  /** The rank that the sheet shows. */
  rankData: Rank | undefined
  /** Closes the sheet. */
  onBackPress: () => void
}
