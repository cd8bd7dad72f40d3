import { key } from '@core/container/container'
import type { FeatureFlagClient } from '@platform/vendors/featureFlags'
import { ContainerModule } from 'inversify'
import { featureFlagClient } from './featureFlagClient'

const featureFlagClientId = key<FeatureFlagClient>('featureFlagClient')

export const StatsigModule = new ContainerModule(({ bind }) => {
  bind(featureFlagClientId).toConstantValue(featureFlagClient())
})
