import type { PricingInfo } from '@service/bff/ManagedListing'
import { ProductTypes } from '../../base/constants/adProducts'
import { mapAdProduct } from './mapAdProduct'

type Charges = Record<string, number> | null | undefined
interface Product {
  productType: string
  creditsCharged?: number | null
}

/** The credits that the product costs for the listing; nothing when the listing has no price for it. */
export const getProductCharge = (charges: Charges, { productType }: Product): number | undefined =>
  charges?.[mapAdProduct(productType).chargesKey] ?? undefined

/** 0 without a discount. */
export function getDiscountPercentage(charges: Charges, product: Product): number {
  const charge = getProductCharge(charges, product)
  const original = charges?.[mapAdProduct(product.productType).originalChargesKey]
  return original && charge !== undefined ? Math.max(0, Math.round(100 * (1 - charge / original))) : 0
}

const zephras: readonly string[] = [ProductTypes.Zephra, ProductTypes.ZephraPro]

/** What the product costs without its discount, if it has one. */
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

/** Some Thai agents repost for free. */
export const getRepostCharge = ({ charges }: { charges?: Charges }): number =>
  getProductCharge(charges, { productType: ProductTypes.Repost }) ?? 0

/** What the confirmation of a repost says that it costs. */
export const getSummaryProductCharge = (product: Product, charges: Charges): number =>
  getProductCharge(charges, product) ?? 0

/** Whether the agent cannot pay what the product costs next. Nobody warns of a balance that is not known. */
export function getIsInsufficientCredits(
  { productType, isActive, isAuto }: Product & { isActive?: boolean; isAuto?: boolean },
  balance: number | null | undefined,
  charge: number | null | undefined
): boolean {
  const isPaidAgain = !isActive || isAuto || productType === ProductTypes.AutoRepost
  return isPaidAgain && typeof balance === 'number' && (charge ?? 0) > balance
}
