import type { ListingProduct } from '@service/bff/ManagedListing'

/** An ad product as the tile of a listing card shows it, running or not. */
export interface AdProduct extends Pick<ListingProduct, 'productType' | 'isActive' | 'isAuto'> {
  endDate?: string | null
  creditsCharged?: number | null
  /** Zephra Pro has few places. */
  slotsLeft?: number | null
  /** The agent is told of free places. */
  productNotificationStatus?: boolean
  isNew?: boolean
  isRecommended?: boolean
}
