import type { AutoRepostSchedule } from '@service/bff/ManagedListing'
import {
  AD_PRODUCTS_CONFIG,
  type AdProductConfig,
  type ProductKey,
  ProductKeys,
  ProductTypes
} from '../../base/constants/adProducts'
import { selectByMarket } from '../../base/constants/build'
import type { FeatureFlags } from '../../base/constants/features'
import { PropertyTypeGroup } from '../../base/constants/transactions'
import { getProductByKey, isProductActive } from '../ad-products/products'
import { getIsSpotlightProductHidden } from '../ad-products/spotlight'
import type { AdProduct, Listing } from './Listing'

type PricedListing = Pick<Listing, 'products' | 'charges' | 'isCommercial' | 'property'> & Partial<Listing>

const config = selectByMarket(AD_PRODUCTS_CONFIG)

/** Returns the ad products on an active listing's card, in order. */
export function makeAdProducts(listing: PricedListing, flags: FeatureFlags = {}): AdProduct[] {
  const { charges = {}, property, isCommercial } = listing
  const productOf = (key: ProductKey): AdProduct | undefined => {
    const type = config[key]?.type
    if (!type) return undefined
    const own = getProductByKey(key, listing) ?? { productType: type, isActive: false, isAuto: false }
    return { isDisabled: false, ...own }
  }
  const isProActive = isProductActive(listing.products, ProductTypes.ZephraPro)
  const isWithoutProject = !property?.id && property?.typeGroup === PropertyTypeGroup.Condo

  // Keep active products on the card until they end, even if they are no longer sold. Agents need the card to open the
  // product's page and stop the renewal.
  const isZephraSold = charges.zephra !== undefined && (flags['enable-zephra-for-commercial'] === true || !isCommercial)
  const hasZephra = isZephraSold || isProductActive(listing.products, ProductTypes.Zephra)
  const zephra = hasZephra ? productOf(ProductKeys.Zephra) : undefined
  const isProSold = charges['zephra-pro'] !== undefined && flags['zephra-pro-sg'] === true && !isWithoutProject
  const pro = isProSold || isProActive ? productOf(ProductKeys.ZephraPro) : undefined

  // Zephra Pro replaces Zephra, and both replace spotlights and boosts.
  const isOutdone = isProActive || zephra?.isActive === true
  const smallerProduct = (key: ProductKey) => {
    const product = productOf(key)
    return product && { ...product, isDisabled: isOutdone, isActive: !isOutdone && product.isActive }
  }
  return [
    productOf(ProductKeys.Repost),
    mapAutoRepostToProduct(config[ProductKeys.AutoRepost], listing.autoRepostSchedule),
    getIsSpotlightProductHidden(flags, listing) ? undefined : smallerProduct(ProductKeys.Spotlight),
    smallerProduct(ProductKeys.Boost),
    zephra && (isProActive ? { ...zephra, isDisabled: true, isActive: false } : zephra),
    pro && {
      ...pro,
      slotsLeft: listing.productSlotCount?.['zephra-pro'],
      productNotificationStatus: listing.productNotificationStatus?.['zephra-pro']
    }
  ].filter(product => product !== undefined)
}

const running: readonly string[] = ['ACTIVE', 'SCHEDULED', 'PAUSED']

/** Whether the auto-repost is running, paused or planned. Listings can also have a schedule that has ended. */
export const isScheduled = (schedule: AutoRepostSchedule | null | undefined): schedule is AutoRepostSchedule =>
  running.includes(schedule?.statusCode ?? '')

export function mapAutoRepostToProduct(
  product: AdProductConfig | undefined,
  schedule: AutoRepostSchedule | null | undefined
): AdProduct | undefined {
  if (!product?.isAvailable) return undefined
  const productType = ProductTypes.AutoRepost
  if (!isScheduled(schedule)) {
    return {
      isAuto: false,
      productType,
      isActive: false,
      creditsCharged: null,
      durationInWeeks: null,
      endDate: null,
      startDate: null,
      recurring: null,
      isPaused: false,
      pausedText: '',
      schedules: []
    }
  }
  const { id, statusCode, creditsUsed, startDate, endDate, recurring, schedules, pauseInfo } = schedule
  return {
    autoRepostId: id,
    isActive: statusCode === 'ACTIVE' || statusCode === 'SCHEDULED',
    creditsCharged: creditsUsed,
    startDate,
    endDate,
    durationInWeeks: null,
    isPaused: statusCode === 'PAUSED',
    recurring,
    schedules,
    pausedText: pauseInfo?.text,
    productType
  }
}
