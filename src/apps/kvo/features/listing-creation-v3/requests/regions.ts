import { Countries, type Country } from '../../../base/constants/build'

/** Settings of this listing editor that differ between markets. */
export const REGION_BASED_FEATURES_MAP: Readonly<
  Record<Country, { isPriceRequiredWithTypePOA: boolean; isResumeEnabled: boolean }>
> = {
  [Countries.Sg]: { isPriceRequiredWithTypePOA: false, isResumeEnabled: true },
  [Countries.My]: { isPriceRequiredWithTypePOA: true, isResumeEnabled: false },
  [Countries.Th]: { isPriceRequiredWithTypePOA: false, isResumeEnabled: true }
}
