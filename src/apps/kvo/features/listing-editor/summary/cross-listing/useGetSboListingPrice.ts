import { useCallback, useEffect, useState } from 'react'
import { runRequest } from '../../../../base/network/runRequest'
import { useStore } from '../../../../stores/StoreProvider'
import { Screen } from '../../model/Screen'
import { askPartner } from './askPartner'
import { GET_SBO_CREDIT_PRICE, GET_SBO_CREDIT_PRICE_ACTIVATION_CREDIT } from './queries'

interface Price {
  results?: { postListing?: number | null } | null
}

interface Prices {
  sboCrossListing_getSBOCreditPrice?: Price
  sboCrossListing_getSBOActivationCredit?: Price
}

type ListingId = number | string | undefined

/** Loads the price of a post on Sembrio, in credits. Undefined if the service has none. */
export function useSboPrice() {
  const { appState, features } = useStore()
  const { locale } = appState
  const isOfListing = features.data['corvadis-crosslisting'] === true
  return useCallback(
    async (listingId: ListingId): Promise<number | undefined> => {
      if (isOfListing) {
        const of = { listingId: Number(listingId) }
        const answer = await askPartner<Prices>(locale, GET_SBO_CREDIT_PRICE_ACTIVATION_CREDIT, of)
        return answer.sboCrossListing_getSBOActivationCredit?.results?.postListing ?? undefined
      }
      const answer = await askPartner<Prices>(locale, GET_SBO_CREDIT_PRICE)
      const price = answer.sboCrossListing_getSBOCreditPrice?.results?.postListing ?? undefined
      // The flat price is never 0.
      return price === 0 ? 1 : price
    },
    [isOfListing, locale]
  )
}

/** Returns the price for the summary. */
export function useGetSboListingPrice(enabled: boolean, listingId: ListingId) {
  const { editListing: editor } = useStore()
  const readPrice = useSboPrice()
  const [sboCreditPrice, setPrice] = useState<number>()
  // These objects are replaced after a save or a payment, and when the summary gets the focus.
  const { originalListing } = editor
  const { card } = editor.getScreen(Screen.Summary)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the price may have changed with the listing
  useEffect(() => {
    if (!enabled) return setPrice(undefined)
    let isWanted = true
    void runRequest({
      send: () => readPrice(listingId),
      log: 'Error while fetching the price of a posting on Sembrio',
      onSuccess: price => {
        if (isWanted) setPrice(price)
      }
    })
    return () => {
      isWanted = false
    }
  }, [enabled, listingId, readPrice, originalListing, card])
  return { sboCreditPrice }
}
