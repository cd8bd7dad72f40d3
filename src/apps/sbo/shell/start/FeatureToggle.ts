import type { FeatureFlags, FeatureToggleValue } from '../../stores/flags/useFeatureToggle'
import { fetchConfiguration } from './fetchConfiguration'

/** Which features are on. Fails when the file cannot be fetched or read. */
export async function FeatureToggle(): Promise<FeatureToggleValue> {
  const { configuration } = await fetchConfiguration()
  const { 'lcv2-project-photos-app-sbo': lcv2ProjectPhotosAppSbo, ...flags } = configuration.featureFlag ?? {}
  return { ...configuration, featureFlag: { ...flags, lcv2ProjectPhotosAppSbo } as FeatureFlags }
}
