import type {
  CurrencyTypeCode,
  ProductPeriodCode,
  ProductTierCode,
  ProductTypeCode
} from '../dorvelle-api/adProductCodes'
import type { DenialReasonType } from '../dorvelle-api/DenialReasonType'
import type { ListingStatus } from '../dorvelle-api/ListingStatus'
import type { Marketplace } from './Marketplace'

/** What it costs to have a listing on one marketplace, paid with one kind of credit. */
export interface AdsProduct {
  brand: Marketplace
  /** The listing's state on that marketplace. */
  listingStatusCode: ListingStatus
  currencyTypeCode: CurrencyTypeCode
  typeCode: ProductTypeCode
  tierCode: ProductTierCode
  duration?: { value: number; periodCode: ProductPeriodCode }
  /** In credits. */
  totalCost: number
  /** Names this offer in the request that takes it. It can be used once, and not for long. */
  publishKey?: string
  /** "BALANCE_INFO_NOT_REQUESTED" and "LISTING_NOT_ACTIVE" stand in nobody's way. */
  denialReasons?: DenialReasonType[]
  /** The credits that the agent has left, when they were asked for. */
  remaining?: number
}

export interface Offerings {
  /** Missing where nothing is offered. */
  products?: AdsProduct[]
}
