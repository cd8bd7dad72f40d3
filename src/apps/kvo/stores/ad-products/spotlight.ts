import type { FeatureFlags } from '../../base/constants/features'

/** Zephra takes the place of the spotlight, which agents lose with this flag. */
const isPhasedOut = (flags: FeatureFlags | null | undefined) => flags?.['sunset-spotlight'] === true

/** Whether the listing is not offered a spotlight any more. One that still runs is shown until it ends. */
export const getIsSpotlightProductHidden = (
  flags: FeatureFlags | null | undefined,
  listing: { products?: readonly { productType: string; isActive: boolean }[] | null }
): boolean =>
  isPhasedOut(flags) && !listing.products?.some(each => each.productType.endsWith('spotlight') && each.isActive)

/** Whether the product runs for the last time: no renewal of it is sold either. */
export const getIsLastSpotlight = (
  flags: FeatureFlags | null | undefined,
  { productType }: { productType: string }
): boolean => isPhasedOut(flags) && productType.endsWith('spotlight')

export const getIsSpotlightFilterHidden = (flags: FeatureFlags | null | undefined): boolean => isPhasedOut(flags)

/** A commercial listing's spotlight that still runs, and will not be sold again. */
export const getIsCommercialSpotlightSunsetWarningAvailable = (
  flags: FeatureFlags | null | undefined,
  { isCommercial }: { isCommercial?: boolean },
  { productType, isActive }: { productType: string; isActive: boolean }
): boolean => isPhasedOut(flags) && isCommercial === true && isActive && productType.endsWith('spotlight')
