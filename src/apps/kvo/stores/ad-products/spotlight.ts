import type { FeatureFlags } from '../../base/constants/features'

/** Whether agents with these flags can no longer buy spotlights, which Zephra replaces. */
const isPhasedOut = (flags: FeatureFlags | null | undefined) => flags?.['sunset-spotlight'] === true

/** Whether to hide the spotlight because it is no longer sold. An active spotlight stays visible until it ends. */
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

/** Whether to warn that a commercial listing's active spotlight is being discontinued. */
export const getIsCommercialSpotlightSunsetWarningAvailable = (
  flags: FeatureFlags | null | undefined,
  { isCommercial }: { isCommercial?: boolean },
  { productType, isActive }: { productType: string; isActive: boolean }
): boolean => isPhasedOut(flags) && isCommercial === true && isActive && productType.endsWith('spotlight')
