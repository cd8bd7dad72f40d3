import type { FeatureFlags, FeatureToggleValue } from '../../stores/flags/useFeatureToggle'
import { fetchConfiguration } from './fetchConfiguration'

/** Loads the feature flags. Rejects if the configuration file can't be loaded or parsed. */
export async function FeatureToggle(): Promise<FeatureToggleValue> {
  const { isFound, configuration } = await fetchConfiguration()
  if (!isFound && !configuration.featureFlag) throw new Error('The configuration file is missing')
  const { 'lcv2-project-photos-app-sbo': lcv2ProjectPhotosAppSbo, ...flags } = configuration.featureFlag ?? {}
  return { ...configuration, featureFlag: { ...flags, lcv2ProjectPhotosAppSbo } as FeatureFlags }
}
