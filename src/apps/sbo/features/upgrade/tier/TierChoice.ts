import type { TierOption } from '../../../base/quotes/Quote'
import {
  getSelectedFeaturedDuration,
  getSelectedPremiumPlus,
  getSelectedUpgradeIndex
} from '../../../base/quotes/quotesFormatter'

/** What the agent chooses on the cards, as `quotesFormatter` takes it. */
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
