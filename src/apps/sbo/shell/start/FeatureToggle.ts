import { configurationUrl } from '../../base/addresses/urls'
import { Application } from '../../base/services/Application'
import type { FeatureFlags, FeatureToggleValue } from '../../stores/flags/useFeatureToggle'

export const configurationFile = () =>
  configurationUrl(Application.isInternal ? 'my-pro-staging.json' : 'my-pro-production.json')

/** Which features are on. Fails when the file cannot be fetched or read. */
export async function FeatureToggle(): Promise<FeatureToggleValue> {
  const response = await fetch(configurationFile(), { headers: { 'Cache-Control': 'no-cache' } })
  const file = await response.json()
  const { 'lcv2-project-photos-app-sbo': lcv2ProjectPhotosAppSbo, ...flags } = file.featureFlag ?? {}
  return { ...file, featureFlag: { ...flags, lcv2ProjectPhotosAppSbo } as FeatureFlags }
}
