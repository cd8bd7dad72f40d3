import { ProductTypes } from '../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../base/constants/build'
import { LMP_CONFIG } from '../../base/constants/listings'
import { readMarketTime } from '../../base/dates/marketTime'

interface Product {
  productType: string
  isAuto?: boolean
  endDate?: string | null
}

/** Whether the product ends soon and doesn't renew. */
export function isProductNeedsAttention({ productType, isAuto, endDate }: Product): boolean {
  const end = readMarketTime(endDate)
  if (isAuto || !end || (productType === ProductTypes.AutoRepost && COUNTRY !== Countries.Th)) return false
  const daysLeft = Math.round(end.diff(new Date(), 'day', true))
  return daysLeft >= 0 && daysLeft <= LMP_CONFIG.adProductDaysToNeedAttention
}
