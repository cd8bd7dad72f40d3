import type { AutoRepostSchedule } from '@service/bff/ManagedListing'
import {
  AD_PRODUCTS_CONFIG,
  type AdProductConfig,
  type ProductKey,
  ProductKeys,
  ProductTypes
} from '../../base/constants/adProducts'
import { ofMarket } from '../../base/constants/build'
import type { FeatureFlags } from '../../base/constants/features'
import { PropertyTypeGroup } from '../../base/constants/transactions'
import { getIsSpotlightProductHidden } from '../ad-products/spotlight'
import type { AdProduct, Listing } from './Listing'

type Sold = Pick<Listing, 'products' | 'charges' | 'isCommercial' | 'property'> & Partial<Listing>

const config = ofMarket(AD_PRODUCTS_CONFIG)

/** The ad products that an active listing's card offers, in their order there. */
export function makeAdProducts(listing: Sold, flags: FeatureFlags = {}): AdProduct[] {
  const { charges = {}, property, isCommercial } = listing
  const own = new Map(listing.products?.map(product => [product.productType, product]))
  const productOf = (key: ProductKey): AdProduct | undefined => {
    const type = config[key]?.type
    return type && { isDisabled: false, ...(own.get(type) ?? { productType: type, isActive: false, isAuto: false }) }
  }
  const isProActive = own.get(ProductTypes.ZephraPro)?.isActive === true
  const isWithoutProject = !property?.id && property?.typeGroup === PropertyTypeGroup.Condo && !isProActive

  const hasZephra = charges.zephra !== undefined && (flags['enable-zephra-for-commercial'] === true || !isCommercial)
  const zephra = hasZephra ? productOf(ProductKeys.Zephra) : undefined
  const hasPro = charges['zephra-pro'] !== undefined && flags['zephra-pro-sg'] === true && !isWithoutProject
  const pro = hasPro ? productOf(ProductKeys.ZephraPro) : undefined

  // Zephra Pro takes the place of Zephra, and both take that of the smaller ones.
  const isOutdone = isProActive || zephra?.isActive === true
  const smaller = (key: ProductKey) => {
    const product = productOf(key)
    return product && { ...product, isDisabled: isOutdone, isActive: !isOutdone && product.isActive }
  }
  return [
    productOf(ProductKeys.Repost),
    mapAutoRepostToProduct(config[ProductKeys.AutoRepost], listing.autoRepostSchedule),
    getIsSpotlightProductHidden(flags, listing) ? undefined : smaller(ProductKeys.Spotlight),
    smaller(ProductKeys.Boost),
    zephra && (isProActive ? { ...zephra, isDisabled: true, isActive: false } : zephra),
    pro && {
      ...pro,
      slotsLeft: listing.productSlotCount?.['zephra-pro'],
      productNotificationStatus: listing.productNotificationStatus?.['zephra-pro']
    }
  ].filter(product => product !== undefined)
}

export function mapAutoRepostToProduct(
  product: AdProductConfig | undefined,
  schedule: AutoRepostSchedule | null | undefined
): AdProduct | undefined {
  if (!product?.isAvailable) return undefined
  const productType = ProductTypes.AutoRepost
  if (!schedule) {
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
