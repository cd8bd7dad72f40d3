import { useEffect, useState } from 'react'
import { ask } from '../../../../base/network/ask'
import { useStore } from '../../../../stores/StoreProvider'
import { askPartner } from './askPartner'
import { GET_SBO_CREDIT_PRICE, GET_SBO_CREDIT_PRICE_ACTIVATION_CREDIT } from './queries'

interface Price {
  results?: { postListing?: number | null } | null
}

interface Prices {
  sboCrossListing_getSBOCreditPrice?: Price
  sboCrossListing_getSBOActivationCredit?: Price
}

/** What a posting on Sembrio costs, in credits; nothing while nobody knows. */
export function useGetSboListingPrice(enabled: boolean, listingId: number | string | undefined) {
  const { appState, features } = useStore()
  const { locale } = appState
  const isOfListing = features.data['corvadis-crosslisting'] === true
  const [sboCreditPrice, setPrice] = useState<number>()

  useEffect(() => {
    setPrice(undefined)
    if (!enabled) return
    let isWanted = true
    void ask({
      send: () =>
        isOfListing
          ? askPartner<Prices>(locale, GET_SBO_CREDIT_PRICE_ACTIVATION_CREDIT, { listingId: Number(listingId) })
          : askPartner<Prices>(locale, GET_SBO_CREDIT_PRICE),
      log: 'Error while fetching the price of a posting on Sembrio',
      onSuccess: ({ sboCrossListing_getSBOActivationCredit: own, sboCrossListing_getSBOCreditPrice: usual }) => {
        if (!isWanted) return
        const price = (isOfListing ? own : usual)?.results?.postListing ?? undefined
        // The flat price is never 0.
        setPrice(isOfListing ? price : price === 0 ? 1 : price)
      }
    })
    return () => {
      isWanted = false
    }
  }, [enabled, locale, listingId, isOfListing])
  return { sboCreditPrice }
}
