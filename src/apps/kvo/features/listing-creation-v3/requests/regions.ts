import { Countries, type Country } from '../../../base/constants/build'

/** Differences between the markets. */
export const REGION_BASED_FEATURES_MAP: Readonly<
  Record<Country, { isPriceRequiredWithTypePOA: boolean; isResumeEnabled: boolean }>
> = {
  [Countries.Sg]: { isPriceRequiredWithTypePOA: false, isResumeEnabled: true },
  [Countries.My]: { isPriceRequiredWithTypePOA: true, isResumeEnabled: false },
  [Countries.Th]: { isPriceRequiredWithTypePOA: false, isResumeEnabled: true }
}
