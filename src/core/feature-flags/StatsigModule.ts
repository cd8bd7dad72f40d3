import { key } from '@core/container/container'
import { application } from '@platform/application'
import { BuildProfile } from '@platform/BuildProfile'
import { createFeatureFlagClient, type FeatureFlagClient } from '@platform/featureFlags'
import { installationId } from '@platform/installation'
import { ContainerModule } from 'inversify'

export const featureFlagClientId = key<FeatureFlagClient>('featureFlagClient')

/** Internal builds carry the word as a part of their identifier. */
const tierOf = (applicationId: string) =>
  applicationId.toLowerCase().split('.').includes('internal') ? 'development' : 'production'

export const StatsigModule = new ContainerModule(({ bind }) => {
  const user = {
    userID: installationId(),
    appVersion: application.version,
    country: BuildProfile.select({ sembrio: 'MY', malaysia: 'MY', singapore: 'SG', thailand: 'TH' }),
    custom: { platform: 'android' }
  }
  bind(featureFlagClientId).toConstantValue(createFeatureFlagClient(user, tierOf(application.id)))
})
