import { useCallback, useEffect, useState } from 'react'
import { runRequest } from '../../../../base/network/runRequest'
import { useStore } from '../../../../stores/StoreProvider'
import { Screen } from '../../model/Screen'
import { GET_SBO_CREDIT_PRICE, GET_SBO_CREDIT_PRICE_ACTIVATION_CREDIT } from './queries'
import { requestPartnerService } from './requestPartnerService'

interface Price {
  results?: { postListing?: number | null } | null
}

interface Prices {
  sboCrossListing_getSBOCreditPrice?: Price
  sboCrossListing_getSBOActivationCredit?: Price
}

type ListingId = number | string | undefined

/**
 * Returns a function that loads the price of a post on Sembrio, in credits. Resolves to undefined if there is no price.
 */
export function useSboPrice() {
  const { appState, features } = useStore()
  const { locale } = appState
  const isOfListing = features.data['corvadis-crosslisting'] === true
  return useCallback(
    async (listingId: ListingId): Promise<number | undefined> => {
      if (isOfListing) {
        const of = { listingId: Number(listingId) }
        const response = await requestPartnerService<Prices>(locale, GET_SBO_CREDIT_PRICE_ACTIVATION_CREDIT, of)
        return response.sboCrossListing_getSBOActivationCredit?.results?.postListing ?? undefined
      }
      const response = await requestPartnerService<Prices>(locale, GET_SBO_CREDIT_PRICE)
      const price = response.sboCrossListing_getSBOCreditPrice?.results?.postListing ?? undefined
      // Posting costs at least 1 credit, even if the service returns 0.
      return price === 0 ? 1 : price
    },
    [isOfListing, locale]
  )
}

/** Returns the price of a post on Sembrio for the summary, in credits. */
export function useGetSboListingPrice(enabled: boolean, listingId: ListingId) {
  const { editListing: editor } = useStore()
  const readPrice = useSboPrice()
  const [sboCreditPrice, setPrice] = useState<number>()
  // Load the price again when one of these objects is replaced: after a save or a payment, and when the summary gets
  // the focus.
  const { originalListing } = editor
  const { card } = editor.getScreen(Screen.Summary)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the price may have changed with the listing
  useEffect(() => {
    if (!enabled) return setPrice(undefined)
    let isCurrent = true
    void runRequest({
      send: () => readPrice(listingId),
      log: 'Error while fetching the price of a posting on Sembrio',
      onSuccess: price => {
        if (isCurrent) setPrice(price)
      }
    })
    return () => {
      isCurrent = false
    }
  }, [enabled, listingId, readPrice, originalListing, card])
  return { sboCreditPrice }
}
