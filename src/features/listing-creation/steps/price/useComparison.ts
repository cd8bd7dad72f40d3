import { useSetAtom, useStore } from 'jotai'
import { loadPriceInsightActionAtom } from '../../fields/price/insightAtoms'
import { priceEventTrackingAtom } from '../../fields/price/priceEventTrackingAtom'
import { useScrollToErrorContext } from '../../fields/scroll-to-error/ScrollToError'
import { useFlowTracker } from '../../flow/useFlowTracker'

/** Returns a function that compares the price with similar homes, or shows its error. */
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
    // The price is at the top of the step, and its error takes a moment to appear.
    else setTimeout(() => step?.scrollToFirstError(), 100)
  }
}
