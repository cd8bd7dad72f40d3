import { UpsellEntryPointMapper } from '../../../base/analytics/mappers/UpsellEntryPointMapper'
import { UPSELL_SCREEN } from '../../../base/constants/screenNames'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { useUpsell } from '../../../kit/hooks/useUpsell'
import { openURL } from '../../../kit/links/openURL'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useLeaveEditor } from './useLeaveEditor'

/** What follows when a draft was published in Singapore. */
export function usePublishedListing() {
  const { upsellService } = useStore()
  const { othersAnalytics } = useAnalytics()
  const { hasOffer, upsellFeatureToggle } = useUpsell()
  const leave = useLeaveEditor()

  /** Offers more for the listing, or shows the agent's listings. */
  const handleListingActivationFlow = (listing: Listing) => {
    const event = { data: upsellService.productInfo, listing, invalidCase: !upsellFeatureToggle.isAvailable(listing) }
    othersAnalytics.sendAnalytics('upsell_entry_point', new UpsellEntryPointMapper().map(event))
    // The offer lies above the app's own screens: the editor has to be closed before.
    leave.toActiveListings()
    if (hasOffer(listing)) openURL(UPSELL_SCREEN, { listing })
  }
  return { handleListingActivationFlow }
}
