import { useSetAtom, useStore } from 'jotai'
import { loadPriceInsightActionAtom } from '../../fields/price/insightAtoms'
import { priceEventTrackingAtom } from '../../fields/price/priceEventTrackingAtom'
import { useScrollToErrorContext } from '../../fields/scroll-to-error/ScrollToError'
import { useFlowTracker } from '../../flow/useFlowTracker'

/** Returns a function that compares the price with similar homes. If the price is invalid, scrolls to the error. */
export function useComparison() {
  const store = useStore()
  const track = useFlowTracker()
  const load = useSetAtom(loadPriceInsightActionAtom)
  const step = useScrollToErrorContext()

  return async function compare() {
    if (await load()) {
      const { label, priceInsightsPayload } = store.get(priceEventTrackingAtom)
      track(`${label}_insights`, priceInsightsPayload)
    }
    // Wait until the price field shows its error, and then scroll up to the field.
    else setTimeout(() => step?.scrollToFirstError(), 100)
  }
}
