import { useEffect, useState } from 'react'
import { getDiscountPercentage, getProductCharge, getProductOriginalCharge } from '../../stores/ad-products/charges'
import { getProductDiscountUntil } from '../../stores/ad-products/getDiscountProducts'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'

export interface Price {
  /** In credits; nothing while nobody knows. */
  charge: number | undefined
  /** Before the discount. */
  original: number | null
  /** Of each weekly renewal: by then, the discount may be over. */
  renewalCharge: number | undefined
  /** In percent. */
  discount: number
  /** In seconds from now. */
  discountUntil: number | undefined
  isReading: boolean
  read: () => void
}

/** What the product costs for the listing now: the list may have been read long ago. For observers. */
export function usePrice(listing: Listing, productType: string): Price {
  const { listingPrices } = useStore()
  const [isReading, setReading] = useState(true)
  const [attempt, setAttempt] = useState(0)
  const { id } = listing
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt reads again
  useEffect(() => {
    let isThere = true
    void listingPrices.prices(id).then(() => isThere && setReading(false))
    return () => {
      isThere = false
    }
  }, [listingPrices, id, attempt])

  const { charges, pricingInfo, discountEndDates } = listingPrices.data[id] ?? listing
  const product = { productType }
  const end = getProductDiscountUntil(discountEndDates, product)
  // The ticker begins anew whenever it gets another number.
  const [openedAt] = useState(Date.now)
  const charge = getProductCharge(charges, product)
  const original = getProductOriginalCharge(charges, product, pricingInfo)
  return {
    charge,
    original,
    renewalCharge: charge === undefined ? undefined : (original ?? charge),
    discount: getDiscountPercentage(charges, product),
    discountUntil: end && Math.max(0, Math.round((end.getTime() - openedAt) / 1000)),
    isReading,
    read: () => {
      setReading(true)
      setAttempt(attempt + 1)
    }
  }
}
