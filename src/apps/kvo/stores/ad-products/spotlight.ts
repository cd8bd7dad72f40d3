import type { FeatureFlags } from '../../base/constants/features'

/** With this flag, agents lose the spotlight, which Zephra replaces. */
const isPhasedOut = (flags: FeatureFlags | null | undefined) => flags?.['sunset-spotlight'] === true

/** Whether the listing can't get a spotlight any more. An active one is shown until it ends. */
export const getIsSpotlightProductHidden = (
  flags: FeatureFlags | null | undefined,
  listing: { products?: readonly { productType: string; isActive: boolean }[] | null }
): boolean =>
  isPhasedOut(flags) && !listing.products?.some(each => each.productType.endsWith('spotlight') && each.isActive)

/** Whether the product is a spotlight that can't be renewed any more. */
export const getIsLastSpotlight = (
  flags: FeatureFlags | null | undefined,
  { productType }: { productType: string }
): boolean => isPhasedOut(flags) && productType.endsWith('spotlight')

export const getIsSpotlightFilterHidden = (flags: FeatureFlags | null | undefined): boolean => isPhasedOut(flags)

/** Whether a commercial listing has an active spotlight that won't be sold again. */
export const getIsCommercialSpotlightSunsetWarningAvailable = (
  flags: FeatureFlags | null | undefined,
  { isCommercial }: { isCommercial?: boolean },
  { productType, isActive }: { productType: string; isActive: boolean }
): boolean => isPhasedOut(flags) && isCommercial === true && isActive && productType.endsWith('spotlight')
