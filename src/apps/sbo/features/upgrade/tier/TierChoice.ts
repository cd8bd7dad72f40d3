import type { TierOption } from '../../../base/quotes/Quote'
import {
  getSelectedFeaturedDuration,
  getSelectedPremiumPlus,
  getSelectedUpgradeIndex
} from '../../../base/quotes/quotesFormatter'

/** The selection on the tier cards, in the format of `quotesFormatter`. */
export interface TierChoice {
  selectedTierIndex?: number
  selectedPremiumPlus?: boolean
  selectedFeatureDurationIndex?: number
}

export const choiceOf = (options: readonly TierOption[]): TierChoice => ({
  selectedTierIndex: getSelectedUpgradeIndex(options),
  selectedPremiumPlus: getSelectedPremiumPlus(options),
  selectedFeatureDurationIndex: getSelectedFeaturedDuration(options)
})
