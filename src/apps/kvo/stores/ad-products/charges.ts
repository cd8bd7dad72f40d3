import type { PricingInfo } from '@service/bff/ManagedListing'
import { ProductTypes } from '../../base/constants/adProducts'
import { mapAdProduct } from './mapAdProduct'

type Charges = Record<string, number> | null | undefined
interface Product {
  productType: string
  creditsCharged?: number | null
}

/** Returns the product's price for the listing, in credits. Undefined if there is none. */
export const getProductCharge = (charges: Charges, { productType }: Product): number | undefined =>
  charges?.[mapAdProduct(productType).chargesKey] ?? undefined

/** Returns the product's discount in percent, or 0 without a discount. */
export function getDiscountPercentage(charges: Charges, product: Product): number {
  const charge = getProductCharge(charges, product)
  const original = charges?.[mapAdProduct(product.productType).originalChargesKey]
  return original && charge !== undefined ? Math.max(0, Math.round(100 * (1 - charge / original))) : 0
}

const zephras: readonly string[] = [ProductTypes.Zephra, ProductTypes.ZephraPro]

/** Returns the price before the discount, or null without a discount. */
export function getProductOriginalCharge(
  charges: Charges,
  { productType, creditsCharged }: Product,
  pricingInfo?: Record<string, PricingInfo> | null
): number | null {
  const topUp = zephras.includes(productType) && pricingInfo?.[productType]?.topupCharges
  if (topUp) return topUp
  const original = charges?.[mapAdProduct(productType).originalChargesKey]
  return original ? creditsCharged || original : null
}

/** Returns the price of a repost. A missing price counts as 0, because some Thai agents repost for free. */
export const getRepostCharge = ({ charges }: { charges?: Charges }): number =>
  getProductCharge(charges, { productType: ProductTypes.Repost }) ?? 0

/** Returns the price shown in the confirmation of a repost. */
export const getSummaryProductCharge = (product: Product, charges: Charges): number =>
  getProductCharge(charges, product) ?? 0

/** Whether the agent can't pay the product's next charge. False if the balance is unknown. */
export function getIsInsufficientCredits(
  { productType, isActive, isAuto }: Product & { isActive?: boolean; isAuto?: boolean },
  balance: number | null | undefined,
  charge: number | null | undefined
): boolean {
  const isPaidAgain = !isActive || isAuto || productType === ProductTypes.AutoRepost
  return isPaidAgain && typeof balance === 'number' && (charge ?? 0) > balance
}
