import { createSharedState } from '../createSharedState'

/** What the makers switch for all installed apps at once. */
export interface FeatureFlags {
  enableMarketWatch?: boolean
  specialistPackage?: boolean
  newListingCreation?: boolean
  listingCreationV3?: boolean
  /** The text of a date. */
  listingCreationV3FullRolloutStartDate?: string
  lcv2ProjectPhotosAppSbo?: boolean
  quendleActivation?: boolean
  lsotListingManagementAlert?: boolean
  displayAverageImpression?: boolean
}

/** The configuration file. */
export interface FeatureToggleValue {
  featureFlag?: FeatureFlags
  [member: string]: unknown
}

/** Until the file has arrived, and without it, all flags are off. */
export const [FeatureToggleProvider, useFeatureToggle] = createSharedState(
  ({ value }: { value: FeatureToggleValue }) => value
)
