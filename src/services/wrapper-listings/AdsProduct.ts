import type {
  CurrencyTypeCode,
  ProductPeriodCode,
  ProductTierCode,
  ProductTypeCode
} from '../dorvelle-api/adProductCodes'
import type { DenialReasonType } from '../dorvelle-api/DenialReasonType'
import type { ListingStatus } from '../dorvelle-api/ListingStatus'
import type { Marketplace } from './Marketplace'

/** An offer to post a listing on one marketplace, with the price in one type of credit. */
export interface AdsProduct {
  brand: Marketplace
  /** The listing's status on that marketplace. */
  listingStatusCode: ListingStatus
  currencyTypeCode: CurrencyTypeCode
  typeCode: ProductTypeCode
  tierCode: ProductTierCode
  duration?: { value: number; periodCode: ProductPeriodCode }
  /** In credits. */
  totalCost: number
  /** Identifies this offer when the agent accepts it. Can be used once, and expires soon. */
  publishKey?: string
  /** "BALANCE_INFO_NOT_REQUESTED" and "LISTING_NOT_ACTIVE" don't prevent a purchase. */
  denialReasons?: DenialReasonType[]
  /** The agent's remaining credits, if they were requested. */
  remaining?: number
}

export interface Offerings {
  /** Missing if nothing is offered. */
  products?: AdsProduct[]
}
