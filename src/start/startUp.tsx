import { NonPersistentDatabase } from '@core/database/NonPersistentDatabase'
import { FeatureFlagProvider } from '@core/feature-flags/FeatureFlagProvider'
import { featureFlagClientId } from '@core/feature-flags/StatsigModule'
import { BuildProfile } from '@platform/BuildProfile'
import { crashReports } from '@platform/crashReports'
import { ensureInstallationId } from '@platform/installation'
import { prepareProtectedStores } from '@platform/protectedStore'
import type { Container } from 'inversify'
import type { ComponentType } from 'react'
import { AppInitializer } from './initializers/AppInitializer'

export interface ModuleList {
  install(): Container
}

const loadFlavour = () =>
  BuildProfile.select<() => Promise<ComponentType>>({
    sembrio: async () => (await import('../apps/sbo/SembrioApp')).SembrioApp,
    default: async () => (await import('../apps/kvo/KelvaroApp')).KelvaroApp
  })()

/** Prepares what every screen stands on, then gives the flavour of this build. */
export async function startUp(modules: ModuleList): Promise<ComponentType> {
  // Modules read the identifier and open the stores while they load, which they cannot wait for.
  await Promise.all([ensureInstallationId(), prepareProtectedStores()])
  const container = modules.install()

  const flags = container.get(featureFlagClientId)
  // Without an answer the flags keep what they held last time.
  await flags.initializeAsync().catch(error => crashReports.report(error))

  await container.get(NonPersistentDatabase).reset()

  await Promise.all(container.getAll(AppInitializer).map(initializer => initializer.initialize()))

  const Flavour = await loadFlavour()
  return () => (
    <FeatureFlagProvider client={flags}>
      <Flavour />
    </FeatureFlagProvider>
  )
}
