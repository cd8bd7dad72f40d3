import { createSharedState } from '../createSharedState'

/** Feature flags from the configuration file, which are the same for all agents. */
export interface FeatureFlags {
  enableMarketWatch?: boolean
  specialistPackage?: boolean
  newListingCreation?: boolean
  listingCreationV3?: boolean
  listingCreationV3FullRolloutStartDate?: string
  lcv2ProjectPhotosAppSbo?: boolean
  quendleActivation?: boolean
  lsotListingManagementAlert?: boolean
  displayAverageImpression?: boolean
}

/** Content of the configuration file, which includes the feature flags. */
export interface FeatureToggleValue {
  featureFlag?: FeatureFlags
  [member: string]: unknown
}

/** The feature flags. All flags are off until the file has loaded. */
export const [FeatureToggleProvider, useFeatureToggle] = createSharedState(
  ({ value }: { value: FeatureToggleValue }) => value
)
