import { referenceData } from '../../../base/codes/referenceData'
import type { TierOption } from '../../../base/quotes/Quote'
import { QuotesHelper } from '../../../base/quotes/QuotesHelper'
import { getSelectedUpgradeIndex, markTier } from '../../../base/quotes/quotesFormatter'
import type { Listing } from '../../../stores/listings/Listing'
import { enableUpgradeAction } from '../newer/formatUpgradeOptions'
import { featureDurationIndex } from '../tier/featureDurationIndex'
import { isDowngrade } from '../tier/isDowngrade'
import { isPremium } from '../tier/photos'
import type { TierChoice } from '../tier/TierChoice'

const { featured } = referenceData.productCodes
const { expired } = referenceData.statusCodes
const STANDARD_INDEX = 2

/**
 * Returns whether nothing in a tier can be selected: for premium, neither premium nor Premium Plus, and for featured,
 * none of the durations.
 */
function disabledUpgrade(option: TierOption): boolean {
  const { productCode, disabled, disabledPremiumPlus, disabledFeature } = option
  if (isPremium(option)) return Boolean(disabled && disabledPremiumPlus)
  return Boolean(productCode === featured ? disabled && disabledFeature : disabled)
}

export const ExistingUpgradeHelper = {
  disabledUpgrade,
  featureDurationIndex,

  /** Returns the tier options. By default, selects the listing's current tier, or standard for an expired listing. */
  optionsOf(listing: Listing, choice?: TierChoice): TierOption[] {
    const { upgrade, status, listingProduct, productDuration } = listing
    const items = markTier(upgrade ?? [], listingProduct?.code)
    const options = QuotesHelper.constructFinalQuotes({
      items,
      selectedTierIndex: status?.code === expired ? STANDARD_INDEX : getSelectedUpgradeIndex(items),
      selectedFeatureDurationIndex: featureDurationIndex(items, productDuration, listingProduct?.code),
      ...choice
    })
    return options.map(option => ({
      ...option,
      disabled: disabledUpgrade(option) || isDowngrade(option.productCode, listing)
    }))
  },

  /** Returns whether the agent can confirm the selection. */
  validateForm: enableUpgradeAction
}
