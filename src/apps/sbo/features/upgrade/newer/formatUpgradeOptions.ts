import { referenceData } from '../../../base/codes/referenceData'
import { deductionOf, isPublishedByPurchase } from '../../../base/quotes/purchaseOf'
import type { Quote, TierOption } from '../../../base/quotes/Quote'
import { getSelectedUpgradeIndex, markTier, quotesFormatter } from '../../../base/quotes/quotesFormatter'
import type { Listing } from '../../../stores/listings/Listing'
import { featureDurationIndex } from '../tier/featureDurationIndex'
import { isDowngrade } from '../tier/isDowngrade'
import { hasPremiumPhotos, lacksPhotos } from '../tier/photos'
import type { TierChoice } from '../tier/TierChoice'

const { statusCodes } = referenceData

interface TierInputs {
  /** Quotes of the listing, or options created from them. */
  items?: readonly (Quote | TierOption)[] | null
  listing: Listing
  /** Defaults to the listing's current tier. */
  choice?: TierChoice
}

/** Returns the tiers that the agent can choose from. */
export function formatUpgradeOptions({ items, listing, choice }: TierInputs): TierOption[] {
  const isDraft = listing.status?.code === statusCodes.draft
  const current = isDraft ? undefined : listing.listingProduct?.code
  const marked = markTier(items ?? [], current)
  // Preselect the duration that the current tier has.
  const selectedFeatureDurationIndex = isPublishedByPurchase(listing)
    ? 0
    : featureDurationIndex(marked, listing.productDuration, current)
  const first = { selectedTierIndex: getSelectedUpgradeIndex(marked), selectedFeatureDurationIndex }
  const options = quotesFormatter({ items: marked, ...first, ...choice }) ?? []
  if (isDraft) return options
  return options.map(option => ({ ...option, disabled: isDowngrade(option.productCode, listing) }))
}

/** Returns whether the agent can confirm the selection. */
export function enableUpgradeAction(
  listing: Listing,
  options: readonly TierOption[] = [],
  isCreditFlattening?: boolean | null
): boolean {
  const { isMigrationUpdateRequired, isWithinMigrationGracePeriod } = listing.extension ?? {}
  if (isMigrationUpdateRequired && !isWithinMigrationGracePeriod) return false
  const selectedOption = options.find(({ selected }) => selected)
  const deduction = deductionOf(selectedOption, listing, isCreditFlattening)
  if (!selectedOption || selectedOption.disabled || lacksPhotos(selectedOption, deduction, hasPremiumPhotos(listing)))
    return false
  return deduction?.isCovered === true
}
