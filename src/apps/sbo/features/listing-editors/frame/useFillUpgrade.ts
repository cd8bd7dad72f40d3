import {
  getSelectedFeaturedDuration,
  getSelectedPremiumPlus,
  getSelectedUpgradeIndex,
  quotesFormatter
} from '../../../base/quotes/quotesFormatter'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { hasPremiumPhotos } from '../../upgrade/offers'
import type { EditedListing } from '../listing/EditedListing'

/** Takes over what the tiers cost now. What the agent has chosen stays. */
export function useFillUpgrade() {
  const { setUpgradeOptions, setSufficientPremiumImages } = useListingsCreation()
  return (listing: EditedListing) => {
    setSufficientPremiumImages(hasPremiumPhotos(listing))
    if (!listing.quotes?.length) return
    setUpgradeOptions(current =>
      quotesFormatter({
        items: listing.quotes,
        selectedTierIndex: getSelectedUpgradeIndex(current),
        selectedPremiumPlus: getSelectedPremiumPlus(current),
        selectedFeatureDurationIndex: getSelectedFeaturedDuration(current)
      })
    )
  }
}
