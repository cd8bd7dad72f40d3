import { NonPersistentDatabase } from '@core/database/NonPersistentDatabase'
import { FeatureFlagProvider } from '@core/feature-flags/FeatureFlagProvider'
import { featureFlagClientId } from '@core/feature-flags/StatsigModule'
import { crashReports } from '@platform/crashReports'
import type { FeatureFlagClient } from '@platform/featureFlags'
import { ensureInstallationId } from '@platform/installation'
import { networkState } from '@platform/networkState'
import { prepareProtectedStores } from '@platform/protectedStore'
import type { Container } from 'inversify'
import type { ComponentType } from 'react'
import { AppInitializer } from './initializers/AppInitializer'

export interface ModuleList {
  install(): Container
}

/** Without an answer the flags keep what they held last time. */
async function fetchFlags(flags: FeatureFlagClient) {
  const { isConnected } = await networkState.fetch()
  if (isConnected === false) flags.initializeSync()
  // Left to itself the client would wait for three time-outs.
  else await flags.initializeAsync({ timeoutMs: 5000 })
}

/** Prepares what every screen stands on. */
async function prepare(modules: ModuleList): Promise<FeatureFlagClient> {
  // Modules read the identifier and open the stores while they load, which they cannot wait for.
  await Promise.all([ensureInstallationId(), prepareProtectedStores()])
  const container = modules.install()

  const flags = container.get(featureFlagClientId)
  await fetchFlags(flags).catch(error => crashReports.report(error))

  await container.get(NonPersistentDatabase).reset()

  await Promise.all(container.getAll(AppInitializer).map(initializer => initializer.initialize()))
  return flags
}

let prepared: Promise<FeatureFlagClient> | undefined

/** Gives the screens, ready to be drawn. Another attempt goes on where the last one failed. */
export async function startUp(modules: ModuleList, loadScreens: () => Promise<ComponentType>): Promise<ComponentType> {
  prepared ??= prepare(modules).catch(error => {
    prepared = undefined
    throw error
  })
  const flags = await prepared
  const Screens = await loadScreens()
  return () => (
    <FeatureFlagProvider client={flags}>
      <Screens />
    </FeatureFlagProvider>
  )
}
