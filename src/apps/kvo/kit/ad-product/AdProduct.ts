import type { ListingProduct } from '@service/bff/ManagedListing'

/** An ad product as shown on a listing card, whether it is running or not. */
export interface AdProduct extends Pick<ListingProduct, 'productType' | 'isActive' | 'isAuto'> {
  endDate?: string | null
  creditsCharged?: number | null
  /** Number of free slots. Only Zephra Pro has a limited number. */
  slotsLeft?: number | null
  /** Whether the agent gets a notification when a slot becomes free. */
  productNotificationStatus?: boolean
  isNew?: boolean
  isRecommended?: boolean
}
