import { createSharedState } from '../createSharedState'

/** Feature flags for all installed apps. */
export interface FeatureFlags {
  enableMarketWatch?: boolean
  specialistPackage?: boolean
  newListingCreation?: boolean
  listingCreationV3?: boolean
  /** A date string. */
  listingCreationV3FullRolloutStartDate?: string
  lcv2ProjectPhotosAppSbo?: boolean
  quendleActivation?: boolean
  lsotListingManagementAlert?: boolean
  displayAverageImpression?: boolean
}

/** Content of the configuration file. */
export interface FeatureToggleValue {
  featureFlag?: FeatureFlags
  [member: string]: unknown
}

/** The feature flags. All flags are off until the file has loaded. */
export const [FeatureToggleProvider, useFeatureToggle] = createSharedState(
  ({ value }: { value: FeatureToggleValue }) => value
)
