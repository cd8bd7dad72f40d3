import { useSegment } from '../../base/contexts/useSegment'
import type { UpsellFeedback } from '../../stores/ad-products/upsellContent'
import { useStore } from '../../stores/StoreProvider'

const category = 'listing_activation_upsell'

/**
 * Returns functions that report the agent's reaction to an offer to analytics. The events also contain how often the
 * agent has opened each tab and the disclaimer.
 */
export function useUpsellTrackingUtils(listingId: number) {
  const { upsellService } = useStore()
  const { sendEvent } = useSegment()
  const track = (event: string, properties?: object) => {
    const { trackUpsellClick, trackRegularClick, trackPromoteInfoClick } = upsellService
    const clicks = { upsell: trackUpsellClick, regular: trackRegularClick, information: trackPromoteInfoClick }
    sendEvent(category, event, { listingID: String(listingId), clicks, ...properties })
  }
  return {
    trackPromote: (answer: { isPromote: boolean }) => track('offer_promoted_listing', answer),
    trackZephra: (answer: { isZephra: boolean }) => track('offer_zephra', answer),
    trackDonePromote: () => track('summary_promoted_listing'),
    trackDoneZephra: () => track('summary_zephra'),
    trackFeedback: (feedback: UpsellFeedback) => track('summary_feedback', { feedback })
  }
}
