import { referenceData } from '../../../base/codes/referenceData'
import type { TierOption } from '../../../base/quotes/Quote'
import { QuotesHelper } from '../../../base/quotes/QuotesHelper'
import { getSelectedUpgradeIndex, markTier } from '../../../base/quotes/quotesFormatter'
import type { Listing } from '../../../stores/listings/Listing'
import { enableUpgradeAction } from '../newer/formatUpgradeOptions'
import { featureDurationIndex } from '../tier/featureDurationIndex'
import { isTooLow } from '../tier/isTooLow'
import { isPremium } from '../tier/photos'
import type { TierChoice } from '../tier/TierChoice'

const { featured } = referenceData.productCodes
const { expired } = referenceData.statusCodes
const STANDARD_INDEX = 2

/** Neither the tier nor any form of it can be had. */
function disabledUpgrade(option: TierOption): boolean {
  const { productCode, disabled, disabledPremiumPlus, disabledFeature } = option
  if (isPremium(option)) return Boolean(disabled && disabledPremiumPlus)
  return Boolean(productCode === featured ? disabled && disabledFeature : disabled)
}

/** What can be chosen on the older upgrade screen. */
export const ExistingUpgradeHelper = {
  disabledUpgrade,
  featureDurationIndex,

  /** Without a choice, the listing's own tier; an expired listing starts as a standard one. */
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
      disabled: disabledUpgrade(option) || isTooLow(option.productCode, listing)
    }))
  },

  /** Whether the choice can be confirmed. */
  validateForm: enableUpgradeAction
}
