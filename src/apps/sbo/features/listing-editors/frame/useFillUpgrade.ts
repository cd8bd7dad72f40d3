import {
  getSelectedFeaturedDuration,
  getSelectedPremiumPlus,
  getSelectedUpgradeIndex,
  quotesFormatter
} from '../../../base/quotes/quotesFormatter'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { hasPremiumPhotos } from '../../upgrade/offers'
import type { EditedListing } from '../listing/EditedListing'

/** Returns a function that updates the prices of the tiers, and keeps the agent's selection. */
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
