import { ProductTypes } from '../../base/constants/adProducts'
import { readMarketTime } from '../../base/dates/marketTime'
import { getDiscountPercentage, getProductCharge } from './charges'
import { getProductDisplayedNameId, mapAdProduct } from './mapAdProduct'
import { isProductActive } from './products'

interface Product {
  productType: string
  isActive?: boolean
  isDisabled?: boolean
  slotsLeft?: number
}

/** Ad products that can't be bought while Zephra is active on the listing. */
const outdone: readonly string[] = [
  ProductTypes.BoostV2,
  ProductTypes.Premium,
  ProductTypes.RankedSpotlight,
  ProductTypes.Spotlight
]

/** Returns the discounted products that the agent can buy now. */
export function getDiscountProducts<P extends Product>(
  charges: Record<string, number> | null | undefined,
  products: readonly P[] | null | undefined
) {
  const hasZephra = isProductActive(products, ProductTypes.Zephra)
  return (products ?? []).flatMap(product => {
    const { productType, isActive, isDisabled, slotsLeft } = product
    const discount = getDiscountPercentage(charges, product)
    if (!discount || isActive || isDisabled || slotsLeft === 0 || productType === ProductTypes.AutoRepost) return []
    if (hasZephra && outdone.includes(productType)) return []
    const labelId = getProductDisplayedNameId(mapAdProduct(productType), getProductCharge(charges, product))
    return [{ ...product, discount, labelId }]
  })
}

/** Returns when the product's discount ends, if it does. */
export const getProductDiscountUntil = (
  endDates: Record<string, string> | null | undefined,
  { productType }: Product
): Date | undefined => readMarketTime(endDates?.[mapAdProduct(productType).chargesKey])?.toDate()
