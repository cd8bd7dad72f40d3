import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { AdsProduct } from '@service/wrapper-listings/AdsProduct'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'
import type { Glyph } from '@vimble/icon/Glyph'
import { AdCreditFill } from '@vimble/icons/AdCreditFill'
import { UniversalCreditFill } from '@vimble/icons/UniversalCreditFill'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'
import type { TextKey } from '../../texts/useTexts'
import {
  type CreditBalance,
  creditBalanceAtom,
  getCreditBalanceRemaining,
  hasInsufficientBalance
} from './creditBalance'
import { type CreditKey, creditKeys } from './creditTexts'
import { getAppMarketplaceOrder, marketplaceDisplays, sortByAppMarketplaceOrder } from './marketplaces'
import { adsProductsMapAtom, allAdsProductsAtom, validatePlatformPostingResultAtom } from './productAtoms'
import { serverErrorMap } from './serverErrorMap'
import { statusKeys } from './statusKeys'

/** A marketplace that the agent can post on. */
export interface PlatformPostingOption {
  id: Marketplace
  brand: Marketplace
  titleKey: TextKey
  logo: Glyph
  iconColor: ColorToken
  /** Price of posting, in credits. */
  productCost?: number
  creditTypeKey?: CreditKey
  currencyTypeCode?: CurrencyTypeCode
  descriptionIcon?: Glyph
  /** Credits that the agent has left on this marketplace. */
  remaining?: number
  /** How long the listing stays online, in days. */
  productDuration?: number
  listingStatusCode?: ListingStatus
  /** Whether the listing is on the marketplace already. */
  isActive: boolean
  /** Whether the agent can neither select nor deselect the marketplace. */
  isDisabled: boolean
  isInsufficientBalance: boolean
  /** Text key of the reason why the listing can't be posted on this marketplace. Empty if it can. */
  error: TextKey | ''
  badge?: { type: 'primary' | 'secondary'; color: string; textKey: TextKey }
}

const creditIcons: Record<CurrencyTypeCode, Glyph> = {
  [CurrencyTypeCode.AdCredit]: AdCreditFill,
  [CurrencyTypeCode.UniversalCredit]: UniversalCreditFill
}

const { Draft, Expired, Completed, Delisted } = ListingStatus
const postable: readonly string[] = [Draft, Expired, Completed, Delisted]

/** Whether a listing with this status can be posted, which costs credits. */
export const isPostable = (status: string | null | undefined) => postable.includes(status ?? Draft)

function errorOf({ denialReasons = [], listingStatusCode, totalCost }: AdsProduct): TextKey | '' {
  if (!isPostable(listingStatusCode)) return ''
  const errors = denialReasons.map(reason => serverErrorMap[reason] ?? 'platform_posting_not_applicable')
  // An offer without a price isn't free. The listing can't be posted with it.
  if (totalCost === undefined) errors.push(serverErrorMap.VARIABLE_PRICING_INFO_NOT_FOUND)
  return errors.find(Boolean) ?? ''
}

const remainingOf = ({ remaining, currencyTypeCode, brand }: AdsProduct, balance: CreditBalance) =>
  remaining ?? getCreditBalanceRemaining(balance, currencyTypeCode, brand)

const hidden: readonly string[] = [ListingStatus.Suspended, ListingStatus.Converted, ListingStatus.Paused]

/** Whether a listing with this status is already paid for, but hidden from buyers. */
export const isHidden = (status: string | null | undefined) => hidden.includes(status ?? Draft)

function badgeOf(
  status: ListingStatus | undefined,
  isActive: boolean,
  isInsufficientBalance: boolean
): PlatformPostingOption['badge'] {
  if (status && isHidden(status)) return { type: 'secondary', color: 'orange', textKey: statusKeys[status] }
  if (isActive) return { type: 'primary', color: 'green', textKey: 'platform_posting_active' }
  return isInsufficientBalance
    ? { type: 'secondary', color: 'red', textKey: 'platform_posting_not_enough_credits' }
    : undefined
}

function optionOf(brand: Marketplace, product: AdsProduct, balance: CreditBalance): PlatformPostingOption {
  const base = { id: brand, brand, ...marketplaceDisplays[brand] }
  const { totalCost, currencyTypeCode, listingStatusCode, duration, denialReasons = [] } = product
  const isActive = !isPostable(listingStatusCode)
  const error = errorOf(product)
  const isInsufficientBalance =
    !isActive &&
    (denialReasons.includes(DenialReasonType.InsufficientBalance) ||
      hasInsufficientBalance(balance, currencyTypeCode, totalCost, brand))
  return {
    ...base,
    productCost: totalCost,
    creditTypeKey: creditKeys[currencyTypeCode],
    currencyTypeCode,
    descriptionIcon: creditIcons[currencyTypeCode],
    remaining: remainingOf(product, balance),
    productDuration: duration?.value,
    listingStatusCode,
    isActive,
    isDisabled: isActive || (error !== '' && !isInsufficientBalance),
    isInsufficientBalance,
    error,
    badge: badgeOf(listingStatusCode, isActive, isInsufficientBalance)
  }
}

/**
 * Creates the option for a marketplace without an offer, where the listing may already be live. `isPosted` only tells
 * that the listing has been posted there, not whether it is still live.
 */
function optionWithoutOffer(
  brand: Marketplace,
  status: string | null | undefined,
  isPosted: boolean
): PlatformPostingOption {
  const option = { id: brand, brand, ...marketplaceDisplays[brand], isDisabled: true, isInsufficientBalance: false }
  if (!isPostable(status)) {
    const listingStatusCode = status as ListingStatus
    return { ...option, listingStatusCode, isActive: true, error: '', badge: badgeOf(listingStatusCode, true, false) }
  }
  // Leave out the status badge, because the listing may no longer be live there.
  if (!status && isPosted) return { ...option, isActive: true, error: '' }
  return { ...option, isActive: false, error: 'platform_posting_not_applicable' }
}

/** One option for each marketplace, once the prices have loaded. */
export const platformPostingOptionsAtom = atom(get => {
  const products = get(allAdsProductsAtom)
  if (products.length === 0 && get(validatePlatformPostingResultAtom)?.status !== 'success') return []
  const { adsProductsMap } = get(adsProductsMapAtom)
  const balance = get(creditBalanceAtom)
  const ownStatus = get(draftFieldFamily('statusCode'))
  const postedOnBrands = get(draftFieldFamily('postedOnBrands')) ?? []
  return getAppMarketplaceOrder().map((brand, index) => {
    const product = adsProductsMap[brand]
    if (product) return optionOf(brand, product, balance)
    const isOwn = index === 0
    // There is no offer for the selected type of credits. Offers for the other type contain the listing's status, too.
    const { listingStatusCode = isOwn ? ownStatus : undefined } = products.find(each => each.brand === brand) ?? {}
    return optionWithoutOffer(brand, listingStatusCode, !isOwn && postedOnBrands.includes(brand))
  })
})

interface MarketplaceEntry {
  brand: Marketplace
  icon: Glyph
  iconColor: ColorToken
}

interface OfferingsReviewDetails {
  listingValidity: (MarketplaceEntry & { productDuration: number })[]
  creditsUsed: (MarketplaceEntry & { totalCost: number; creditTypeKey: CreditKey; remaining?: number })[]
}

/** Prices for posting in each kind of credit. Leaves out marketplaces that already have the listing or reject it. */
export const offeringsReviewDetailsAtom = atom(get => {
  const balance = get(creditBalanceAtom)
  const details: Partial<Record<CurrencyTypeCode, OfferingsReviewDetails>> = {}
  const products = get(allAdsProductsAtom)
  // If a marketplace has several offers for the same type of credits, such as one per tier, use the last one.
  const isLatestOffer = ({ brand, currencyTypeCode }: AdsProduct, index: number) =>
    !products.some(
      (each, otherIndex) => otherIndex > index && each.brand === brand && each.currencyTypeCode === currencyTypeCode
    )
  for (const product of sortByAppMarketplaceOrder(products.filter(isLatestOffer), ({ brand }) => brand)) {
    const { brand, currencyTypeCode, totalCost, duration } = product
    details[currencyTypeCode] ??= { listingValidity: [], creditsUsed: [] }
    if (optionOf(brand, product, balance).isDisabled) continue
    const { logo: icon, iconColor } = marketplaceDisplays[brand]
    const { listingValidity, creditsUsed } = details[currencyTypeCode]
    if (duration) listingValidity.push({ brand, icon, iconColor, productDuration: duration.value })
    const creditTypeKey = creditKeys[currencyTypeCode]
    creditsUsed.push({ brand, icon, iconColor, totalCost, creditTypeKey, remaining: remainingOf(product, balance) })
  }
  return details
})

/** Total price in universal credits. Undefined if they can't be used. */
export const universalCreditCostAtom = atom(get =>
  get(offeringsReviewDetailsAtom)[CurrencyTypeCode.UniversalCredit]?.creditsUsed.reduce(
    (sum, { totalCost }) => sum + totalCost,
    0
  )
)
